import { useAppSelector } from '@/app/core/hooks';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { configSlice } from '@/services/configuration/state/configSlice';

/** The URL of a picture or an animation in the cloud's catalogue, by its path there; empty when there is none. */
export const useAssetAddress = (...place: readonly string[]): string =>
  useAppSelector((state) => getAssetByKey(place.join('.'), configSlice.selectors.getAssets(state))?.assetPath ?? '');
