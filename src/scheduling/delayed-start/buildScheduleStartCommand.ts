/*
 * Builds the request that starts the chosen program later. It first adjusts the program's
 * parameters for night, fresh air and drying time, then lets `delayedRequest` add the delay and
 * its reason, and last sets the origin and the weather flag.
 */
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { isKW63 } from '@/appliances/model/laundryTraits';
import { withParameters, type Values } from '@/programs/engine/model/ProgramCommand';
import { isOn, OFF } from '@/programs/engine/model/values';
import { nightValues } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import { delayedRequest, type Delay } from './delayedRequest';
import type { ProgramToDelay } from './model/ProgramToDelay';
import type { ScheduleParams } from './model/routes';

export interface ScheduleChoice extends Pick<Delay, 'delayTime' | 'reason'> {
  /** Undefined if the person wasn't asked. */
  isGoodnight?: boolean;
  /** The person has chosen to start although rain is forecast. */
  badWeather?: boolean;
}

/** Some dryers also need the minutes that their dry level takes. */
const tellsMinutesOfLevel = ({ dryLevel, dryTimeMM, remainingTimeMM }: Values) =>
  isOn(dryLevel) && isOn(dryTimeMM) && dryTimeMM === remainingTimeMM;

/** The payload for `sendApplianceCommand`. */
export function buildScheduleStartCommand(
  { machine, selected, timing }: ProgramToDelay,
  { isGoodnight, badWeather, ...delay }: ScheduleChoice,
  { originScreen, badWeatherProp, cycleDurationFromDetails: told }: ScheduleParams,
  options?: Record<string, string> | null,
): SendCommandRequest {
  const { parameters } = selected.command;
  // Each spread adds its values only if it applies. `isGoodnight` is compared with undefined
  // because false is an answer too and has its own night values. A told duration of 90 becomes
  // `dryTimeMM: '90'`, provided the level is on and the old drying time equals the remaining time.
  const changed = withParameters(selected, {
    ...(isGoodnight !== undefined && nightValues(parameters, isGoodnight)),
    ...(isKW63(machine.appliance.series) && parameters.freshAirStatus && { freshAirStatus: OFF }),
    ...(told && tellsMinutesOfLevel(parameters) && { dryTimeMM: String(told) }),
  });
  const request = delayedRequest(machine, changed, { ...delay, duration: timing.duration }, options);
  // An origin from the route wins over the one that `delayedRequest` sets.
  return { ...request, originScreen: originScreen ?? request.originScreen, badWeather: badWeatherProp || badWeather };
}
