/*
 * Gathers the badges in one object, so that they can be used as `Badges.State` and the like.
 */
import { BadgeApplianceStatus } from './BadgeApplianceStatus';
import { BadgeEco } from './BadgeEco';
import { BadgePromo } from './BadgePromo';
import { BadgeStandard } from './BadgeStandard';
import { BadgeState } from './BadgeState';

export const Badges = {
  ApplianceStatus: BadgeApplianceStatus,
  Eco: BadgeEco,
  Standard: BadgeStandard,
  State: BadgeState,
  Promo: BadgePromo,
};
