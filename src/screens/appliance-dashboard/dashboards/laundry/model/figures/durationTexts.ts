import { twoDigits } from '@/app/core/dates';
import { timePart } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { isTD } from '@/appliances/model/ApplianceType';
import { stringIsNumeric } from './stringIsNumeric';

/** "1h 05m". Days are dropped, as no program takes that long. */
export function formattedDuration(minutes: number | null | undefined, omitsZeroHours = false): string {
  if (!stringIsNumeric(minutes)) return translate('GLOBALS.GENERAL.NOT_DEFINED');
  const whole = Math.trunc(minutes);
  const hours = Math.trunc(whole / 60) % 24;
  return `${hours === 0 && omitsZeroHours ? '' : `${timePart(hours, 'h')} `}${timePart(twoDigits(whole % 60), 'm')}`;
}

/** How many hours the drum keeps turning after the end of a program. */
export const getTumblingHours = (applianceType: string | undefined) => (isTD(applianceType) ? '6' : '12');
