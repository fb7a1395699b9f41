/*
 * Brings an account into a state worth showing by asking the server what a player's client would
 * ask. Both helpers wait for each answer before the next request, as each step builds on the one
 * before.
 */
import {
  TowerChanllengeBattleClearRequest,
  TowerChanllengeExecuteRequest,
  TowerChanllengeRequest,
  TowerSweepRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';

/** Leaves the records of a floor that the account outmatches. */
export async function winFloor(hand: Hand, floor: number): Promise<void> {
  await hand.ask(TowerChanllengeRequest, { floor });
  const { battleResp } = await hand.ask(TowerChanllengeExecuteRequest);
  // The settling request below has to name this battle, so its code and type are kept from the
  // execution's answer.
  const { battlecode, battletype } = battleResp!.playback!;
  // Ten minutes pass between the execution of the battle and its settling.
  await hand.leap(10 * 60_000);
  await hand.ask(TowerChanllengeBattleClearRequest, { battleCode: battlecode, battletype });
}

/**
 * Two sweeps, as many as a day gives for free.
 */
export async function spendFreeSweeps(hand: Hand): Promise<void> {
  await hand.ask(TowerSweepRequest, { floor: 1 });
  await hand.ask(TowerSweepRequest, { floor: 1 });
}
