import { useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getAssetByKey } from './model/getAssetByKey';

/** The pictures that the cloud offers, by their dotted keys. */
export function useAssets() {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  return { getAsset: (key: string | undefined) => getAssetByKey(key, assets) };
}
