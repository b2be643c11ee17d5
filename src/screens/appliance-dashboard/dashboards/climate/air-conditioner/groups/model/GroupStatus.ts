import { members } from '@/appliances/model/phases/members';

/** In `WORKING` and `PURIFYING` the members run the group's program, in `ACTIVE` each runs its own. */
export const GroupStatus = members(
  'WORKING',
  'SCHEDULED',
  'READY',
  'NOT_CONNECTED',
  'ACTIVE',
  'PURIFYING',
  'ERROR',
  'IRREGULARITY',
);
export type GroupStatus = keyof typeof GroupStatus;

/** Whether a member runs the group's command. */
export const ApplianceCommandStatus = members('ACTIVE', 'INACTIVE', 'PENDING');
export type ApplianceCommandStatus = keyof typeof ApplianceCommandStatus;
