/*
 * Turns a program and a delay into a start request, marked with the reason for the delay. The
 * delay goes into the parameters, the reason into the ancillary parameters, and `payloadOfStart`
 * makes the payload from both.
 */
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getProgramTypeFromCommand } from '@/appliances/analytics/programType';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { Machine } from '@/programs/engine/model/draft/ProgramDraft';
import { withParameters, type ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import { payloadOfStart } from '@/programs/engine/payloadOfStart';
import { withoutDelay } from '@/screens/appliance-dashboard/dashboards/laundry/model/withoutDelay';
import { SMART_TARIFF } from '../model/scheduleRows';

/** Parameters that tell the statistics why a program was delayed. */
const marks = {
  ownTime: {},
  ecoDelay: { ecoDelayStart: '1' },
  smartTariff: { ecoDelayStart: '0', schedulingType: SMART_TARIFF },
};

export interface Delay {
  delayTime: number;
  /**
   * Has to be a key of `marks`, so a new reason needs an entry there.
   */
  reason: keyof typeof marks;
  /** The cycle's duration that the app has shown. */
  duration?: number;
}

/** The payload for `sendApplianceCommand` that starts a program after a delay. */
export function delayedRequest(
  machine: Machine,
  selected: ProgramCommand,
  { delayTime, reason, duration }: Delay,
  options?: Record<string, string> | null,
): SendCommandRequest {
  // An earlier delay is taken off first, so that only the new one counts. The number is sent as
  // text: 90 becomes '90'.
  const { command } = withParameters(withoutDelay(selected), { delayTime: String(delayTime) });
  // The marks come last and replace equal keys that the program already had; `ownTime` adds none.
  const marked = { command: { ...command, ancillaryParameters: { ...command.ancillaryParameters, ...marks[reason] } } };
  return {
    ...requestOf(payloadOfStart(machine, marked, duration, options)),
    originScreen: AnalyticsScreen.SCHEDULE,
    mpProgramType: getProgramTypeFromCommand(command),
  };
}
