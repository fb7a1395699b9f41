/*
 * Writes the shell's answer into the given config in place; an empty or absent text leaves the
 * file's value standing.
 */
import type { GameConfigFields } from '../../core/config/GameConfig';
import type { NativeMessage } from '../../core/native/NativeHost';

/** What the app shell says about the game goes before the configuration file. */
export function takeHostAnswer(config: GameConfigFields, answer: NativeMessage = {}): void {
  const { clientVersion, release, clientType, host, sdk, channel } = answer as Partial<Record<string, never>>;
  if (clientVersion) config.clientVersion = clientVersion;
  if (release) config.release = release;
  if (clientType) config.clientType = clientType;
  if (host) config.host.target = host;
  if (sdk) config.sdk.name = sdk;
  if (channel) config.sdk.channel = channel;
  // Asked by presence, because false is an answer too and must replace a true from the file.
  if ('isShenhe' in answer) config.isShenHe = Boolean(answer.isShenhe);
}
