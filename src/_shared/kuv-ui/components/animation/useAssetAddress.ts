import { useAppSelector } from '@/app/core/hooks';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { configSlice } from '@/services/configuration/state/configSlice';

/** Where the cloud has a picture or an animation, by its place in the catalogue; empty when it has none. */
export const useAssetAddress = (...place: readonly string[]): string =>
  useAppSelector((state) => getAssetByKey(place.join('.'), configSlice.selectors.getAssets(state))?.assetPath ?? '');
