import type { RouteName } from '@/app/core/Routes';

/** Text keys. */
export interface UnpairingCard {
  title: string;
  description: string;
  /** The second instruction of a step. */
  description_2?: string;
  /** A page to visit before the appliance is removed. */
  link?: { label: string; route: RouteName };
}

/** What somebody loses, or goes on paying for, by removing one of a family's appliances. Also part of the question. */
export interface OwnUnpairingCard extends UnpairingCard {
  /** For what is no device but only its contents: replaces the general question and its checkbox. */
  question?: { title: string; checkbox: string };
}

export const UnpairingMode = { WARNS: 0, OFFERS_GUIDE: 1, GUIDES: 2 } as const;
export type UnpairingMode = (typeof UnpairingMode)[keyof typeof UnpairingMode];

const card = (name: string): UnpairingCard => ({
  title: `APPLIANCE_UNPAIRING.CARDS.${name}.TITLE`,
  description: `APPLIANCE_UNPAIRING.CARDS.${name}.TEXT`,
});
const step = (name: string): UnpairingCard => ({
  ...card(name),
  description_2: `APPLIANCE_UNPAIRING.CARDS.${name}.THEN`,
});

const cards: Record<UnpairingMode, readonly UnpairingCard[]> = {
  [UnpairingMode.WARNS]: [card('DATA'), card('FAMILY')],
  [UnpairingMode.OFFERS_GUIDE]: [card('WIFI'), card('DATA'), card('FAMILY')],
  [UnpairingMode.GUIDES]: [step('PREPARE'), step('RESET'), step('FINISH')],
};

/** The cards to read, beginning with the family's own. What is only contents has no other data to lose. */
export function cardsOf(mode: UnpairingMode, own?: OwnUnpairingCard): readonly UnpairingCard[] {
  if (!own || mode === UnpairingMode.GUIDES) return cards[mode];
  return own.question ? [own, card('FAMILY')] : [own, ...cards[mode]];
}
