import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { ancillaryOf, isSpecialProgram, type HobProgram } from './model/HobProgram';
import { isOpenEnded, isUsed, minutesOf, phasesOf, type CookingPhase } from './model/phases';
import { IHPhase, phaseOfZone, type ZoneStatus } from './model/zoneStatus';

export const joined = (...parts: (string | number | false | undefined)[]) => parts.filter(Boolean).join(' · ');

export const powerText = (level: number | string | undefined) =>
  Number(level) > 0 ? translate('IH.COMMON.POWER_LEVEL', { level: Number(level) }) : undefined;

const coreText = (temp: number | undefined) =>
  translate('OVEN_DASHBOARD.CORE_FACT', { temperature: temperatureText(temp) });

/** "Power 6 · 15m" */
export const phaseText = ({ power, duration, temp, isCore }: Omit<CookingPhase, 'phase'>) =>
  isCore
    ? joined(powerText(power), coreText(temp))
    : joined(powerText(power), temp && temperatureText(temp), duration && hoursAndMinutes(duration));

/** The same for a whole program. Of several phases only the number, the core's target and the total duration. */
export function programText({ parameters }: HobProgram) {
  const phases = phasesOf(parameters).filter(isUsed);
  const core = phases.find(({ isCore }) => isCore);
  const minutes = minutesOf(phases);
  const time = hoursAndMinutes(minutes);
  const atMost = core && translate('IH.COMMON.AT_MOST', { time });
  if (phases.length < 2) return phases[0] && joined(phaseText(phases[0]), minutes && atMost);
  const lasts = isOpenEnded(phases) ? translate('IH.COMMON.MORE_THAN', { time }) : (atMost ?? time);
  return joined(
    translate('IH.COMMON.STEP_COUNT', { count: phases.length }),
    core && coreText(core.temp),
    minutes && lasts,
  );
}

/**
 * The name of the person's own recipe is shown without translation. All guided dishes share one program, so the name that
 * was sent with it tells them apart.
 */
export function programTitle(program: HobProgram, recipeTitle?: string) {
  const dish = isSpecialProgram(program) && program.attributes?.prStr;
  return ancillaryOf(program, 'uCreateName') ?? translate(recipeTitle ?? (dish || program.programName || ''));
}

/** Whether the core's temperature may end the rest of a program before its time is up. */
function mayEndEarlier({ prPhase }: ZoneStatus, program: HobProgram | undefined) {
  const rest = phasesOf(program?.parameters).slice((Number(prPhase) || 1) - 1);
  return rest.some(({ isCore }) => isCore) && !isOpenEnded(rest);
}

/** A short text for the status of a zone, and of the program that is running on it. */
export function zoneText(status: ZoneStatus, program?: HobProgram) {
  const phase = phaseOfZone(status);
  const left =
    status.minutesLeft > 0 &&
    translate(mayEndEarlier(status, program) ? 'IH.COMMON.AT_MOST' : 'IH.COMMON.TIME_LEFT', {
      time: hoursAndMinutes(status.minutesLeft),
    });
  if (phase === IHPhase.HEATING) return joined(powerText(status.power), left);
  return joined(translate(`IH.ZONE_PHASES.${phase}`, { code: status.error ?? '' }), phase === IHPhase.PAUSE && left);
}
