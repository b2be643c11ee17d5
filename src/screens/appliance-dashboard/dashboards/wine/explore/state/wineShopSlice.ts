/*
 * Holds the partner shops and whether fetching them failed. `retrieveWinePartners` starts a
 * request in the epics, which answer through the two setters.
 */
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { ContentRecord } from '@/screens/content/articles/model/contentRecords';

interface WineShopState {
  /** Undefined until they are loaded. */
  partners?: readonly ContentRecord[];
  /**
   * Kept apart from `partners`, so a failure doesn't discard a list that was loaded before.
   */
  hasFailed: boolean;
}

/**
 * `partners` is left out on purpose of meaning "not loaded"; an empty array would read as "no
 * shops".
 */
const initialState: WineShopState = { hasFailed: false };
const to = settersOf<WineShopState>();

/** The shops that sell wine. */
export const wineShopSlice = defineSlice({
  name: 'wineShop',
  initialState,
  reducers: {
    retrieveWinePartners: request(),
    storeWinePartners: to('partners'),
    setWinePartnersFailed: to('hasFailed'),
  },
  selectors: {
    getWinePartners: (state) => state.partners,
    getWinePartnersFailed: (state) => state.hasFailed,
  },
});
