import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { CellarFigures } from '../../model/statistics/cellarFigures';
import { getLastMonthActiveCellarStats } from '../../state/statisticsSelectors';
import { wineCellarSlice } from '../../state/wineCellarSlice';

/** Whether the open cellar's whole history has come: half of one would give wrong figures. */
export function getIsPastKnown(state: AppState): boolean {
  const history = wineCellarSlice.select(state).histories[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];
  return history !== undefined && history.activities.length >= history.total;
}

/** The open cellar's figures a month ago, as soon as they can be told. */
export const getPastFigures = (state: AppState): CellarFigures | undefined =>
  getIsPastKnown(state) ? getLastMonthActiveCellarStats(state) : undefined;
