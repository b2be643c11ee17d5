import { DosivantTank } from '@/appliances/model/laundryStatus';
import type { TankSubscription } from '@/appliances/model/tankPass';
import type { TankLevels } from '@/services/model/dosivantEndpoints';

/**
 * `tanksStatus` is a comma-separated list of the remaining millilitres in the tanks A to D. Unknown levels have no
 * percentage.
 */
export const tanksOf = (
  tanksStatus: string | undefined,
  full: TankLevels | undefined,
  empty: readonly DosivantTank[],
) =>
  Object.values(DosivantTank).map((tank, place) => {
    const share = Number.parseFloat(tanksStatus?.split(',')[place] ?? '') / (full?.[tank] ?? Number.NaN);
    const isEmpty = empty.includes(tank);
    const measured = Number.isFinite(share) ? Math.min(100, Math.ceil(share * 100)) : undefined;
    return { tank, isEmpty, percent: isEmpty ? 0 : measured };
  });
export type Tank = ReturnType<typeof tanksOf>[number];

export function subscriptionState({ subscriptionNumber, isSuspended }: TankSubscription) {
  if (!subscriptionNumber) return 'NONE';
  return isSuspended ? 'SUSPENDED' : 'ACTIVE';
}
