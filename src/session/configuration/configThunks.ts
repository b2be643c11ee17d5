import { differenceInHours } from 'date-fns/differenceInHours';
import { firstValueFrom } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { storage } from '@/platform/storage/storage';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { StoredDiscoverList } from './discoverList';
import { configSlice } from '@/services/configuration/state/configSlice';
import { underSpinner } from './underSpinner';

const { actions, selectors } = configSlice;

const FRESH_HOURS = 6;

/** Starts loading the data that all screens use: texts and pictures. */
export const retrieveConfigThunk: AppThunk = (dispatch) => {
  dispatch(actions.initTranslations());
  dispatch(actions.retrieveAssetsList());
};

/** Loads the discover categories. Never rejects. With `inBackground` no spinner covers the screen. */
export const retrieveDiscoverCategories =
  ({ inBackground = false } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = httpClients.configMicroservice.getDiscoverCategories();
    try {
      const answer = await firstValueFrom(inBackground ? request : underSpinner(request), { defaultValue: undefined });
      const categories = answer?.data.payload?.discoverCategories;
      if (categories) dispatch(actions.storeDiscoverCategories(categories));
    } catch (error) {
      logger.error('Error in retrieveDiscoverCategories thunk', error);
    }
  };

export const retrieveDiscoverListByCategory =
  (category: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.retrieveDiscoverList(category));
  };

function parseStored(text: string): StoredDiscoverList | null {
  try {
    return JSON.parse(text) as StoredDiscoverList | null;
  } catch (error) {
    logger.error('[DISCOVER_STORE_ITEMS]Error in parsing AsyncStorage', error);
    return null;
  }
}

/**
 * Requests the discover list if the stored one is old or for another country; otherwise it's restored from the device
 * if necessary.
 */
export const checkDiscoverList: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const state = getState();
  const now = new Date();
  const stored = parseStored((await storage.getItem(AsyncStorageKeys.DISCOVER_STORE_ITEMS)) || 'null');
  const isFresh =
    stored?.lastTimestamp &&
    differenceInHours(now, stored.lastTimestamp) < FRESH_HOURS &&
    (utilsSlice.selectors.getJWTCountry(state) || undefined) === selectors.getDiscoverSelectedCountry(state);

  if (isFresh && selectors.getDiscoverItems(state).length > 0) return;
  void dispatch(retrieveDiscoverCategories({ inBackground: true }));
  dispatch(isFresh ? actions.restoreDiscoverList(stored.discoverFinalArray ?? []) : actions.retrieveDiscoverList());
};
