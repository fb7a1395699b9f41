import type { LineupEntry } from '../../../../../../protocol/messages';
import { AnimationMgr } from '../../../../../core/ani/AnimationMgr';
import { AniType } from '../../../../../core/ani/AniType';
import { Res } from '../../../../../core/res/Res';
import { ResLoader } from '../../../../../core/res/ResLoader';
import { loadFrames } from '../../../../../engine/animation/frameClip';
import { loadSkeleton, skeletonPicture } from '../../../../../engine/animation/skeleton';
import { loader } from '../../../../../engine/loading/loader';
import { stageFiles } from '../../stage/stageFiles';
import type { FightScene } from '../FightScene';
import { BUTTON_FILES } from './FightButtons';
import { HUD_FILES } from './FightHud';
import { rowOf } from './FightRoles';

/** Everything that one fight shows or sounds, fetched before it begins so that nothing appears late. */
export class FightLoad {
  /** Without these there is no fight; a missing effect or sound is only missed. */
  private readonly figures: readonly string[];
  private readonly files: readonly string[];
  private readonly pending = new Set<string>();
  private isCancelled = false;

  constructor({ aniStart, sceneFiles = [] }: FightScene, format: readonly LineupEntry[]) {
    this.figures = format.flatMap((entry) => rowOf(entry)?.animation ?? []);
    const own = [aniStart.source, `${Res.Sound.sound_fight_start}.wav`, ...HUD_FILES, ...BUTTON_FILES];
    const known = format.filter(rowOf);
    this.files = [...new Set([...sceneFiles, ...this.figures, ...stageFiles(known), ...own])].filter(Boolean);
  }

  /** Whether the fighters are there. What fails is tried once more. */
  async run(progress?: (part: number) => void): Promise<boolean> {
    let ended = 0;
    progress?.(0);
    const loads = this.files.map(async (address) => {
      this.pending.add(address);
      const hasCome = (await fetchWhole(address)) || (!this.isCancelled && (await fetchWhole(address, true)));
      this.pending.delete(address);
      progress?.(++ended / this.files.length);
      return hasCome ? [] : [address];
    });
    const missing = (await Promise.all(loads)).flat();
    if (missing.length > 0 && !this.isCancelled) console.warn('[res]', '加载资源失败：', missing);
    return !missing.some((address) => this.figures.includes(address));
  }

  /** Only the figures are this fight's own: another view may wait for an atlas or an effect. */
  cancel(): void {
    this.isCancelled = true;
    const figures = this.figures.filter((address) => this.pending.has(address));
    ResLoader.cancelLoad([...figures, ...figures.map(skeletonPicture)]);
  }
}

/** An animation with its pictures, a picture with the page of its atlas, or a sound. */
async function fetchWhole(address: string, again = false): Promise<boolean> {
  const type = AnimationMgr.getAniType(address);
  if (type === AniType.Animation) return (await loadFrames(address)) !== undefined;
  const file = type ? skeletonPicture(address) : address;
  // The loader does not look again so soon for a picture that it has missed, unless told to.
  const options = { ignoreCache: again };
  const [{ failed, cancelled }, isRead] = await Promise.all([
    loader.load(file, options),
    !type || loadSkeleton(address),
  ]);
  if (!isRead || failed.length + cancelled.length > 0) return false;
  const page = /\.(png|jpg)$/.test(file) ? loader.frame(file)?.page : undefined;
  return !page || page === file || fetchWhole(page, again);
}
