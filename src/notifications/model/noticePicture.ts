import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { pictures } from './noticePictures';

export type NoticePicture = keyof typeof pictures;

/** Those that the cloud's catalogue may have, by their place in it. */
const inCatalogue: { readonly [Name in NoticePicture]?: readonly string[] } = {
  'notice-laundry': ['MODAL', 'REMOVE_LAUNDRY'],
  'notice-dry-laundry': ['MODAL', 'REMOVE_LAUNDRY_AND_DRY'],
  'notice-dishes': ['DW', 'MODAL', 'REMOVE_DISHES'],
};

/** The address of the cloud's picture, else of the one that comes with the app. */
export const noticePicture = (key: NoticePicture, assets: Assets | undefined) =>
  getAssetByKey(inCatalogue[key]?.join('.'), assets)?.assetPath ?? packagedAddress(key);
