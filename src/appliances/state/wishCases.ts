import type { PayloadAction } from '@reduxjs/toolkit';
import type { ShadowParameters } from '../model/Appliance';
import type { CommandDetails } from '../model/CommandOrder';
import type { SendCommandRequest } from '../model/CommandPayload';
import { parameterOf } from '../model/parameterOf';

/** A value that the person has chosen for a setting, and that the appliance hasn't reported yet. */
export interface Wish {
  /** Tells one choice from the next. */
  id: string;
  macAddress: string;
  name: string;
  value: string;
  /** What else the command that carries it says. */
  details?: CommandDetails;
  /** The command that carries it, for a choice that has been confirmed: it goes at once, as it is. */
  request?: SendCommandRequest;
  /** It goes to all these members in one request. The appliance that it names answers for them. */
  group?: { groupId: string; members: readonly string[] };
}

export type WishStage = 'chosen' | 'sent' | 'failed';

export interface WishState {
  /** By MAC address and parameter. */
  wishes: Record<string, Record<string, (Wish & { stage: WishStage }) | undefined> | undefined>;
}

/** A wish ends with the appliance's word, however late that comes. One that is still to be sent can't be meant. */
export function fulfilWishes(state: WishState, macAddress: string, reported: ShadowParameters) {
  const wishes = state.wishes[macAddress] ?? {};
  for (const [name, wish] of Object.entries(wishes)) {
    if (wish?.stage !== 'chosen' && parameterOf(reported, name)?.parNewVal === wish?.value) delete wishes[name];
  }
}

/** The part of the appliances slice that holds settings on their way. Controls use it through `useSetting`. */
export const wishCases = {
  chooseSetting(state: WishState, { payload }: PayloadAction<Wish>) {
    (state.wishes[payload.macAddress] ??= {})[payload.name] = { ...payload, stage: 'chosen' };
  },
  /** Without a stage it's forgotten. */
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
