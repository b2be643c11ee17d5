import { defineSlice } from '@/app/core/defineSlice';
import { arrangementCases, arrangementSelectors, unarranged } from './arrangementCases';
import { emptyScale, scaleCases, scaleSelectors } from './scaleCases';

/** Data of the home screen other than the appliances. */
export const hubsSlice = defineSlice({
  name: 'hubs',
  initialState: { ...unarranged, ...emptyScale },
  persist: ['pinnedAppliances', 'showSuggestionTip', 'maxCapacity'],
  reducers: { ...arrangementCases, ...scaleCases },
  selectors: { ...arrangementSelectors, ...scaleSelectors },
});
