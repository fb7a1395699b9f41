/*
 * Checks how the configuration is laid together: `takeHostAnswer` writes the shell's answer into a
 * config, then `handleConfig` puts the page's `GAME_CFG` and the address over it and copies the
 * result into the shared `GameConfig`. Both change the object they get, so each test takes a new
 * one from `file()`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameConfig, type GameConfigFields } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { AppShell } from '../../core/native/NativeBridge';
import { handleConfig, hostOfAddress } from './handleConfig';
import { takeHostAnswer } from './takeHostAnswer';

const page = globalThis as { GAME_CFG?: object | null };
const file = () =>
  ({
    host: { target: 'file', file: { url: 'https://file' }, listed: { url: 'https://listed' } },
    sdk: { name: 'kroqa', channel: 'file' },
    clientVersion: 'file',
    isShenHe: true,
    release: 'prod',
  }) as unknown as GameConfigFields;

beforeEach(() => {
  ServiceHub.native = new AppShell();
  // Vitest runs the returned function after each test, so neither a page configuration nor a
  // stubbed MODE reaches the next one.
  return () => {
    delete page.GAME_CFG;
    vi.unstubAllEnvs();
  };
});

test('the file, the app shell, the page and its address: the later wins in what it says', () => {
  const config = file();
  takeHostAnswer(config, {
    code: 0,
    clientVersion: 'shell',
    host: 'shell',
    sdk: 'brenwick',
    channel: 'SAMSUNG',
    isShenhe: false,
  });
  page.GAME_CFG = { host: 'page', clientVersion: 'page', autoShowUser: false };
  // The sdk goes from "kroqa" to "brenwick" to "fast_oppo"; the channel stays "SAMSUNG", since
  // neither page nor address names one.
  handleConfig(config, { sdk: 'fast_oppo', gameVersion: 9, debug: 1, release: 'dev' });
  expect(GameConfig).toMatchObject({
    host: { target: 'page' },
    sdk: { name: 'fast_oppo', channel: 'SAMSUNG' },
    clientVersion: 'page',
    autoShowUser: false,
    isShenHe: false,
    isNative: false,
    debug: 1,
    release: 'dev',
  });
  // `handleConfig` takes over only the parameters it knows by name, so this one is dropped.
  expect(GameConfig.gameVersion).toBeUndefined();
});

test('an app shell that says nothing changes nothing', () => {
  const config = file();
  takeHostAnswer(config, { code: 0 });
  expect(config).toEqual(file());
});

test('whoever sends a link cannot choose who gets the password', () => {
  // A release of "dev" in the address does not open the choice; only the build's MODE does.
  expect(hostOfAddress(file(), { host: 'evil.example', release: 'dev' })).toBeUndefined();
  expect(hostOfAddress(file(), { host: 'listed' })).toBe('listed');
  vi.stubEnv('MODE', 'development');
  expect(hostOfAddress(file(), { host: '10.0.0.5:9000', ip: 'other' })).toBe('10.0.0.5:9000');
  expect(hostOfAddress(file(), { ip: '10.0.0.5' })).toBe('10.0.0.5');
});

test('an account and its password are asked for only where nobody else logs the player in', () => {
  handleConfig(file(), {});
  // `isUseAccount` is a getter, so an sdk that is swapped after `handleConfig` still counts.
  ServiceHub.sdk = { nativeLogin: false } as never;
  expect(GameConfig.isUseAccount).toBe(true);
  ServiceHub.sdk = { nativeLogin: true } as never;
  expect(GameConfig.isUseAccount).toBe(false);
});
