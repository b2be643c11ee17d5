/*
 * Turns the list of completed steps into a progress and into the texts for a failure. Only the
 * last entry counts, so entries must be added in the order of the steps. The failure texts build
 * on the same percentages, which makes the table's numbers thresholds as well as display values.
 */
import { FWVersionStatus, type FirmwareActivity } from './firmwareRecords';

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

/**
 * The action must end with the step's name, because progressOf finds the step by that ending.
 */
export const activityOf = (step: UpdateStep): FirmwareActivity => ({
  timestamp: new Date().toISOString(),
  action: `ENROLLMENT_COMMON.FIRMWARE_UPDATE.${step}`,
});

/**
 * An entry ending in .END_JOIN gives 55 per cent and the sending step. An empty list or an unknown
 * action gives the start.
 */
export const progressOf = (done: readonly FirmwareActivity[]) =>
  Object.entries(steps).find(([step]) => done.at(-1)?.action.endsWith(`.${step}`))?.[1] ?? start;

const textsOf = (title: string, description: string) => ({ title, description });
const notReached = textsOf('LOCAL_UPDATE.NOT_REACHED.TITLE', 'LOCAL_UPDATE.NOT_REACHED.DESCRIPTION');
const inDoubt = textsOf(
  'ENROLLMENT_COMMON.FIRMWARE_UPDATE.UPDATE_ERROR_TITLE',
  'ENROLLMENT_COMMON.FIRMWARE_UPDATE.UPDATE_APPLIANCE_ERROR_DESCRIPTION',
);

/** The text keys for a failed attempt. `hint` is for a file that couldn't be fetched. */
export function failureOf(
  status: FWVersionStatus | undefined,
  done: readonly FirmwareActivity[],
  mayBeInstalling: boolean,
  hint: string,
) {
  const { percentage } = progressOf(done);
  // Doubt is checked first: once the network is joined, at 55 per cent, the file may have been
  // sent, so the failure can't be called harmless.
  if (mayBeInstalling || percentage >= steps.END_JOIN.percentage) return inDoubt;
  const isFetched = percentage >= steps.END_DOWNLOAD.percentage;
  // At 40 per cent the file is there, so the appliance wasn't reached. At 15 the status decides: a
  // connection error gives the same text, another error the hint.
  return isFetched || status === FWVersionStatus.CONNECTION_ERROR ? notReached : textsOf('DS.PAGE.FAILED_TITLE', hint);
}
