import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { pictures } from './noticePictures';

export type NoticePicture = keyof typeof pictures;

/** Pictures that the cloud's catalogue may contain, with their path there. */
const inCatalogue: { readonly [Name in NoticePicture]?: readonly string[] } = {
  'notice-laundry': ['MODAL', 'REMOVE_LAUNDRY'],
  'notice-dry-laundry': ['MODAL', 'REMOVE_LAUNDRY_AND_DRY'],
  'notice-dishes': ['DW', 'MODAL', 'REMOVE_DISHES'],
};

/** The URL of the cloud's picture, or else of the bundled one. */
export const noticePicture = (key: NoticePicture, assets: Assets | undefined) =>
  getAssetByKey(inCatalogue[key]?.join('.'), assets)?.assetPath ?? packagedAddress(key);
