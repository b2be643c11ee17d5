/**
 * Constant tables and the unions of their values: `Of` gives 'DIGITAL' | 'PHYSICAL' for
 * `RewardType`. Equal keys needn't mean equal values: `FIRST_LOGIN` is 'FIRST_LOGIN' as a slug but
 * 'REGISTRATION' as an event, so promoPlaces converts between them. `DeepLinkError` maps both ways
 * between the name and -1. The strings of `PromoActionType` are the prefixes of the thunks' action
 * types.
 */
type Of<Table> = Table[keyof Table];

export const PromoSpaceSlug = { FIRST_LOGIN: 'FIRST_LOGIN', ENROLLMENT: 'ENROLLMENT' } as const;

export const TriggerEventPromo = { FIRST_LOGIN: 'REGISTRATION', ENROLLMENT: 'ENROLLMENT' } as const;
export type TriggerEventPromo = Of<typeof TriggerEventPromo>;

export const PromoType = { REWARD: 'promoReward', SPACE: 'promoSpace' } as const;
export type PromoType = Of<typeof PromoType>;

export const RewardType = { DIGITAL: 'DIGITAL', PHYSICAL: 'PHYSICAL' } as const;
export type RewardType = Of<typeof RewardType>;

export const CodeType = { GENERIC: 'GENERIC', UNIQUE: 'UNIQUE' } as const;
export type CodeType = Of<typeof CodeType>;

export const DeepLinkError = { FIRST_LOGIN: -1, [-1]: 'FIRST_LOGIN' } as const;

export const JourneyStatus = {
  LANDING_PAGE: 'LANDING_PAGE',
  INSERT_PROMO_CODE: 'INSERT_PROMO_CODE',
  DIGITAL_REWARD: 'DIGITAL_REWARD',
  PHYSICAL_REWARD: 'PHYSICAL_REWARD',
} as const;
export type JourneyStatus = Of<typeof JourneyStatus>;

export const PromoActionType = {
  FETCH_AVAILABLE_PROMO_SPACES: 'promo/FETCH_AVAILABLE_PROMO_SPACES',
  FETCH_AVAILABLE_PROMO_CODES: 'promo/FETCH_AVAILABLE_PROMO_CODES',
  PROMO_CODE_VALIDATION: 'promo/PROMO_CODE_VALIDATION',
} as const;
