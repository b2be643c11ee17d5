/** Text keys. */
export interface UnpairingCard {
  title: string;
  description: string;
  /** The second instruction of a step. */
  description_2?: string;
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

export const unpairingCards: Record<UnpairingMode, readonly UnpairingCard[]> = {
  [UnpairingMode.WARNS]: [card('DATA'), card('FAMILY')],
  [UnpairingMode.OFFERS_GUIDE]: [card('WIFI'), card('DATA'), card('FAMILY')],
  [UnpairingMode.GUIDES]: [step('PREPARE'), step('RESET'), step('FINISH')],
};
