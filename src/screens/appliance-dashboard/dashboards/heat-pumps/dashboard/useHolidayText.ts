/*
 * Words the holiday's end for the status line. The hooks run on every render, but a text is
 * returned only while a holiday is in force; otherwise undefined lets the caller show something
 * else.
 */
import { dayText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useModesInForce } from '../useModesInForce';

/** "Holiday until 10 January" during a holiday of the active heat pump. */
export function useHolidayText(): string | undefined {
  const { onGoingHolidayMode } = useModesInForce();
  const today = useToday();
  const date = dayText(useParameter('endTimeHolidayMode'), today);
  return onGoingHolidayMode ? translate('ATW.DASHBOARD.HOLIDAY_UNTIL', { date }) : undefined;
}
