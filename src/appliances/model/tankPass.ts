import type { Appliance } from './Appliance';
import { unitValue } from './laundryStatus';

/** A subscription of the detergent-tank pass. */
export interface TankSubscription {
  isSuspended?: boolean;
  /** Together they name its page at the CRM. */
  salesforceId?: string;
  subscriptionNumber?: string;
  /** The day of the next refill, "yyyy-MM-dd". */
  nextDelivery?: string;
}

/** Statuses of an appliance that has left the pass. */
const left = new Set<string | undefined>(['COMPLETED', 'ACKNOWLEDGED']);

/** Whether a washing machine of the Vesko line works inside the pass, which its status `dvMode` says. */
export const isVeskoDosivant = (dvTransitionStatus: string | undefined, dvMode: string | undefined) =>
  !left.has(dvTransitionStatus) && dvMode === '1';

/** The same of an appliance as the list has it. */
export const isInTankPass = (appliance: Appliance | undefined) =>
  isVeskoDosivant(appliance?.dvTransitionStatus, unitValue(appliance, 'dvMode'));

/** Whether an appliance is switched off by the pass, until its subscription goes on. */
export const isDosivantWithSuspendedSubscription = (
  dvTransitionStatus: string | undefined,
  subscription: TankSubscription | undefined,
) => !left.has(dvTransitionStatus) && subscription?.isSuspended === true;
