/*
 * Runs viewsStayTrue for 'activity', with testGame loaded ahead of it.
 */
import '../testGame';
import { viewsStayTrue } from './viewsStayTrue';

await viewsStayTrue('activity');
