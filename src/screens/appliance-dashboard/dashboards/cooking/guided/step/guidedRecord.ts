import type { AppState } from '@/app/core/AppState';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { GuidedCookingEntry, GuidedFamily } from '@/services/model/records/guidedCooking';
import { recipesSlice } from '../../state/recipesSlice';
import type { GuidedFlow } from './GuidedStep';

const { actions, selectors } = recipesSlice;
const NOTHING: GuidedCookingEntry = {};

export const getEntry = (state: AppState, family: GuidedFamily | undefined) =>
  (family && selectors.guidedCookingSelector(state)[family]) ?? NOTHING;

/**
 * Answers are merged into the entry, so the former proposal is removed: it would be taken for the response to the new
 * ones.
 */
export const storeEntry =
  (family: GuidedFamily, { suggestedCycle: _former, ...entry }: GuidedCookingEntry) =>
  (dispatch: AppDispatch, getState: () => AppState) =>
    dispatch(actions.storeGuidedCooking({ ...selectors.guidedCookingSelector(getState()), [family]: entry }));

/** Sends the flow's stored choices to the cooking service, from a page with these parameters. */
export const askService =
  <Facts>({ record, select, asks }: GuidedFlow<Facts>, params: { probe?: unknown }) =>
  (dispatch: AppDispatch, getState: () => AppState) => {
    if (!record) return;
    const { selectedOptions } = getEntry(getState(), record.family);
    const asked = { applianceType: record.family, ...selectedOptions, ...asks?.(select(getState()), params) };
    dispatch(actions.retrieveGuidedCooking(asked));
  };
