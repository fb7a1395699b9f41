/*
 * Has vitest call resetAll before each test that runs.
 */
import { beforeEach } from 'vitest';
import { resetAll } from '../../client/engine/base/reset';

beforeEach(resetAll);
