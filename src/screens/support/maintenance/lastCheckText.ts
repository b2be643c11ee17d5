import { momentText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';

/** For the program of a few minutes, or the quick search for faults. */
export const lastCheckText = (
  moment: string | null | undefined,
  today: Date,
  texts: 'MAINTENANCE.CHECK_UP' | 'SMART_CHECK_UP' = 'MAINTENANCE.CHECK_UP',
) => (moment ? translate(`${texts}.LAST`, { moment: momentText(moment, today) }) : translate(`${texts}.NEVER`));
