/*
 * Has vitest call the engine's resetAll before each test.
 */
import { beforeEach } from 'vitest';
import { resetAll } from '../client/engine/reset';

beforeEach(resetAll);
