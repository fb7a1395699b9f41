/*
 * Joins effects to the addresses of their skeletons, as one list for whatever writes or shows
 * them. A row pairs an address with the function that builds the puppet, and the function is
 * handed over uncalled, so a reader builds only the puppets it wants. The contact sheet does this:
 * it filters the rows by a part of the address and then calls puppet() on those left. Groups whose
 * modules make their own rows are spread in at the end.
 */
import type { SkeletonSource } from '../skeleton/files';
import { artifactSkeletons } from './artifacts';
import { bannerFlame } from './bannerFlame';
import { clashingSwords, fightButton, fightStart, idleChest, speedLight } from './fight';
import { idleRewardSkeletons } from './idleRewards';
import { merchant } from './merchant';
import { defeatCrest, victoryCrest } from './outcomes';
import { bullet, fire, gatheredPower } from './powers';
import { campaignMedal, finger, targetRing, waiting } from './signs';
import { signInStamp } from './stamp';
import { stormSkeletons } from './storms/storms';
import { summonSkeletons } from './summon';
import { vaultGate } from './vault';

/**
 * A new effect needs its import and a row here, without brackets after the function's name.
 * Nothing in this list checks for two rows with one address. The ending, .json or .sk, is part of
 * the address and differs from row to row.
 */
export const effectSkeletons: readonly SkeletonSource[] = [
  { address: 'res/ani/effect/huo/skeleton.json', puppet: fire },
  { address: 'res/ani/effect/juli/skeleton.sk', puppet: gatheredPower },
  { address: 'res/ani/effect/feidan/skeleton.json', puppet: bullet },
  { address: 'view_assets/tongyong/ani/wait/skeleton.json', puppet: waiting },
  { address: 'view_assets/effect_ui/guangquan/skeleton.json', puppet: targetRing },
  { address: 'view_assets/effect_ui/shouzhi/skeleton.sk', puppet: finger },
  { address: 'view_assets/fight/ani/icon/skeleton.json', puppet: campaignMedal },
  { address: 'view_assets/fight/ani/fightStart/skeleton.sk', puppet: fightStart },
  { address: 'view_assets/fight/ani/skillFire/skeleton.json', puppet: bannerFlame },
  { address: 'view_assets/fight/ani/button/skeleton.sk', puppet: fightButton },
  { address: 'view_assets/fight/ani/clash/skeleton.sk', puppet: clashingSwords },
  { address: 'view_assets/fight/ani/speedup/skeleton.sk', puppet: speedLight },
  { address: 'view_assets/fight/ani/box/skeleton.sk', puppet: idleChest },
  { address: 'view_assets/fight/ani/victory/skeleton.sk', puppet: victoryCrest },
  { address: 'view_assets/fight/ani/defeat/skeleton.sk', puppet: defeatCrest },
  { address: 'view_assets/aftifacttreasury/ani/gate/skeleton.json', puppet: vaultGate },
  { address: 'view_assets/market/ani/merchant/skeleton.json', puppet: merchant },
  { address: 'view_assets/qiandao/ani/stamp/skeleton.sk', puppet: signInStamp },
  ...idleRewardSkeletons,
  ...artifactSkeletons,
  ...stormSkeletons,
  ...summonSkeletons,
];
