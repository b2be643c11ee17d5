import type { PayloadAction } from '@reduxjs/toolkit';
import type { ShadowParameters } from '../model/Appliance';
import type { CommandDetails } from '../model/CommandOrder';
import type { SendCommandRequest } from '../model/CommandPayload';
import { isSameValue } from '../model/isSameValue';
import { parameterOf } from '../model/parameterOf';

/** A chosen value of a setting that the appliance hasn't confirmed yet. */
export interface Wish {
  /** A unique id of each choice. */
  id: string;
  macAddress: string;
  name: string;
  value: string;
  /** Further options of its command. */
  details?: CommandDetails;
  /** A finished command, for a choice that was already confirmed: it's sent immediately and unchanged. */
  request?: SendCommandRequest;
  /** For a group: the command is sent to all members in one request. The appliance in the wish represents them. */
  group?: { groupId: string; members: readonly string[] };
}

export type WishStage = 'chosen' | 'sent' | 'failed';

export interface WishState {
  /** By MAC address and parameter. */
  wishes: Record<string, Record<string, (Wish & { stage: WishStage }) | undefined> | undefined>;
}

/** Removes wishes that the appliance has confirmed, however late. Those that haven't been sent yet are kept. */
export function fulfilWishes(state: WishState, macAddress: string, reported: ShadowParameters) {
  const wishes = state.wishes[macAddress] ?? {};
  for (const [name, wish] of Object.entries(wishes)) {
    if (wish?.stage !== 'chosen' && isSameValue(parameterOf(reported, name)?.parNewVal, wish?.value))
      delete wishes[name];
  }
}

/** The part of the appliances slice for settings that aren't confirmed yet. Controls use it through `useSetting`. */
export const wishCases = {
  chooseSetting(state: WishState, { payload }: PayloadAction<Wish>) {
    (state.wishes[payload.macAddress] ??= {})[payload.name] = { ...payload, stage: 'chosen' };
  },
  /** Without a stage the wish is deleted. */
  advanceWish(state: WishState, { payload: { wish, stage } }: PayloadAction<{ wish: Wish; stage?: WishStage }>) {
    const wishes = state.wishes[wish.macAddress];
    if (wishes?.[wish.name]?.id !== wish.id) return;
    if (stage) wishes[wish.name] = { ...wish, stage };
    else delete wishes[wish.name];
  },
};

export const wishSelectors = {
  getWishesOf: (state: WishState, macAddress: string) => state.wishes[macAddress],
  getWishOf: (state: WishState, macAddress: string, name: string) => state.wishes[macAddress]?.[name],
};
