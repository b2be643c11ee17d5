import type { FirmwareActivity } from './firmwareRecords';

/** For each completed step: its entry in the list, the progress in per cent, and the step that follows. */
const steps = {
  END_CHECK: { percentage: 15, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.DOWNLOADING' },
  END_DOWNLOAD: { percentage: 40, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.JOINING' },
  END_JOIN: { percentage: 55, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.SENDING' },
  END_TRANSFER: { percentage: 75, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.INSTALLING' },
  END_INSTALL: { percentage: 100, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.FINISHING' },
};
const start = { percentage: 0, next: 'ENROLLMENT_COMMON.FIRMWARE_UPDATE.CHECKING' };

export type UpdateStep = keyof typeof steps;

export const activityOf = (step: UpdateStep): FirmwareActivity => ({
  timestamp: new Date().toISOString(),
  action: `ENROLLMENT_COMMON.FIRMWARE_UPDATE.${step}`,
});

export const progressOf = (done: readonly FirmwareActivity[]) =>
  Object.entries(steps).find(([step]) => done.at(-1)?.action.endsWith(`.${step}`))?.[1] ?? start;
