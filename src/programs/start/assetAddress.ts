import type { AppState } from '@/app/core/AppState';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { configSlice } from '@/services/configuration/state/configSlice';

/** The URL of the cloud's picture for this key, else of the one bundled with the app. */
export const assetAddress = (state: AppState, key: string) =>
  getAssetByKey(key, configSlice.selectors.getAssets(state))?.assetPath ?? packagedAddress(key);
