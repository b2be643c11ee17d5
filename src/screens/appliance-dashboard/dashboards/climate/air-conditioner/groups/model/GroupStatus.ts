import { members } from '@/appliances/model/phases/members';

/** `WORKING` and `PURIFYING` are said of a group that runs as one, `ACTIVE` of one whose members run each for itself. */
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
