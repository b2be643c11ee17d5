import { format, parseISO } from 'date-fns';
import type { Step } from './records/statistics';

type Moment = Date | string;

// The app's date module can't be imported here, since the local cloud uses this file too.
const dateOf = (moment: Moment) => (typeof moment === 'string' ? parseISO(moment) : moment);

export const SEASONS = ['Spring', 'Summer', 'Autumn', 'Winter'] as const;

/** Month and day; in a leap year each begins a day earlier. */
const seasonStarts = { Spring: [3, 20], Summer: [6, 21], Autumn: [9, 23], Winter: [12, 21] } as const;

/** The season of a date. Its start in milliseconds is undefined for a winter that began in the previous year. */
export function findDateSeason(moment: Moment): { name: (typeof SEASONS)[number]; date?: number } {
  const day = dateOf(moment);
  const year = day.getFullYear();
  const begun = SEASONS.map((name) => {
    const [month, first] = seasonStarts[name];
    return { name, date: new Date(year, month - 1, year % 4 === 0 ? first - 1 : first).getTime() };
  }).filter(({ date }) => date <= day.getTime());
  return begun.at(-1) ?? { name: 'Winter' };
}

const patterns = { hour: 'HH:00', day: 'dd/MM', week: 'I', month: 'MMM', year: 'yyyy' } as const;

/** The service's name for the step that contains a date. Weeks follow ISO 8601, and months are in English. */
export const stepName = (step: Step, moment: Moment): string =>
  step === 'season' ? findDateSeason(moment).name : format(dateOf(moment), patterns[step]);
