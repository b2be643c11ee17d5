/*
 * Makes the badges of a parameter, and keeps the eco badge in step with its temperature.
 */
import { translate } from '@/app/core/translate';

export const BadgeTypes = { ECO: 'ECO' } as const;

export interface Badge {
  type: keyof typeof BadgeTypes;
  label: string;
  variant: 'solid-green';
}

export const getBadgeInfo = (type: Badge['type']): Badge => ({
  type,
  label: translate('GUIDED_WASHING.CLUSTER.ECO'),
  variant: 'solid-green',
});

const HIGHEST_ECO_TEMPERATURE = 20;

/** Adds the eco badge for cold washing, and removes it otherwise. */
export function badgesAt(temperature: unknown, badges: readonly Badge[]): Badge[] {
  // Removing the old one first avoids a second eco badge on repeated calls.
  const others = badges.filter(({ type }) => type !== BadgeTypes.ECO);
  // 20 still gets the badge. A missing temperature counts as 0 and gets it too; text that isn't a
  // number doesn't.
  return Number(temperature ?? 0) <= HIGHEST_ECO_TEMPERATURE ? [...others, getBadgeInfo(BadgeTypes.ECO)] : others;
}
