import { defineSlice, settersOf } from '@/app/core/defineSlice';
import { arrangementCases, arrangementSelectors, unarranged } from './arrangementCases';

const initialState = {
  ...unarranged,
  /** The most that the washing machine takes, in grams. */
  maxCapacity: 8000,
};

/** Data of the home screen other than the appliances. */
export const hubsSlice = defineSlice({
  name: 'hubs',
  initialState,
  persist: ['pinnedAppliances', 'showSuggestionTip', 'maxCapacity'],
  reducers: {
    ...arrangementCases,
    setMaxCapacityVirtualScaleWidget: settersOf<typeof initialState>()('maxCapacity'),
  },
  selectors: { ...arrangementSelectors, getMaxCapacityVSWidget: (state) => state.maxCapacity },
});
