/*
 * Works out which share of a dishwasher's programs used the eco delay, and turns it into pie data
 * and a rated tip. The bands tie together name, colour and status, so the legend and the tip use
 * the same three levels.
 */
import { translate } from '@/app/core/translate';
import type { LegendItem } from '../../model/LegendItem';
import { FeedbackStatus } from '../../model/vocabulary';

type Counters = Readonly<Record<string, { programsCounter?: number } | undefined>>;

const DEMO_SHARE = 60;

/**
 * bandOf takes these by position, so they must stay ordered from high to low.
 */
const bands = [
  { name: 'HIGH', color: 'green-100', status: FeedbackStatus.POSITIVE },
  { name: 'MID', color: 'yellow-100', status: FeedbackStatus.NEUTRAL_POSITIVE },
  { name: 'LOW', color: 'red-600', status: FeedbackStatus.NEGATIVE },
] as const;

/**
 * Both limits belong to the upper band: 40 is HIGH and 15 is MID.
 */
function bandOf(share: number) {
  const [high, mid, low] = bands;
  if (share >= 40) return high;
  return share >= 15 ? mid : low;
}

export const legendsEnergySave: readonly LegendItem[] = bands.map(({ name, color }) => ({
  color,
  label: `DW.ECODELAYSTART.STATISTICS.INFO_${name}_PERCENTAGE`,
}));

/** How many of a dishwasher's programs were delayed to the cheap hours, with a rating. */
export function getEcoDelayPrograms(macAddress: string, isDemo: boolean, all: Counters, ecoDelayed: Counters) {
  const total = all[macAddress]?.programsCounter ?? 0;
  const eco = ecoDelayed[macAddress]?.programsCounter ?? 0;
  // 3 of 8 programs give 37.5, rounded to 38. With no programs at all 0 / 0 is NaN, which becomes
  // 0, and the cap holds the share at 100 if the delayed count exceeds the total.
  const share = Math.min(100, Math.round((100 * eco) / total) || 0);
  const shown = isDemo ? DEMO_SHARE : share;
  const { name, status } = bandOf(shown);

  // A zero is written as the text "0", so a reader of value must accept both types. The two values
  // add up to 100.
  const data: (LegendItem & { color: 'green-900' | 'grey-500' })[] = [
    {
      value: shown || '0',
      label: 'DW.ECODELAYSTART.STATISTICS.ECO_DELAY_PROGRAMS',
      color: 'green-900',
      percentage: true,
    },
    {
      value: 100 - shown || '0',
      label: 'DW.ECODELAYSTART.STATISTICS.OTHER_PROGRAMS',
      color: 'grey-500',
      percentage: true,
    },
  ];
  const tips = {
    title: translate(`DW.ECODELAYSTART.STATISTICS.${name}_PERCENTAGE_TITLE`),
    subtitle: translate(`DW.ECODELAYSTART.STATISTICS.${name}_PERCENTAGE_DESC`, { percentage: shown }),
    status,
  };
  return { data, tips };
}
