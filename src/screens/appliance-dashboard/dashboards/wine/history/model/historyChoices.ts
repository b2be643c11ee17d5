import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import type { WineActivity } from '@/services/model/records/wineRecords';
import { WCEventType } from '../../model/wineEnums';
import type { HistoryFilters } from './historyFilters';

/** The distinct values by name, preceded by the option "Any". */
const anyOf = (texts: readonly (string | undefined)[]) => {
  const distinct = [...new Set(texts)].filter((text) => !!text) as string[];
  return ['', ...distinct.sort(compareNames)].map((value) => ({ value, label: value || translate('WC.FILTERS.ANY') }));
};

const events: readonly HistoryFilters['typeActivity'][] = ['', ...Object.values(WCEventType)];

/** The options for a history's filters. Regions and grapes are those of its wines. */
export const historyChoices = (activities: readonly WineActivity[]) => ({
  orders: [false, true].map((value) => ({
    value,
    label: translate(`GLOBALS.FILTERS.${value ? 'LEAST' : 'MOST'}_RECENTLY_ADDED`),
  })),
  events: events.map((value) => ({ value, label: translate(value ? `WC.FILTERS.EVENT_${value}` : 'WC.FILTERS.ANY') })),
  regions: anyOf(activities.map(({ region }) => region)),
  grapes: anyOf(activities.flatMap(({ grapes = [] }) => grapes)),
});
