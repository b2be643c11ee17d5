import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { CellarFigures } from '../../model/statistics/cellarFigures';
import { getLastMonthActiveCellarStats } from '../../state/statisticsSelectors';
import { wineCellarSlice } from '../../state/wineCellarSlice';

/** Whether the active cellar's whole history is loaded. Figures calculated from a part of it would be wrong. */
export function getIsPastKnown(state: AppState): boolean {
  const history = wineCellarSlice.select(state).histories[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];
  return history !== undefined && history.activities.length >= history.total;
}

/** The active cellar's figures a month ago; undefined until its history is loaded. */
export const getPastFigures = (state: AppState): CellarFigures | undefined =>
  getIsPastKnown(state) ? getLastMonthActiveCellarStats(state) : undefined;
