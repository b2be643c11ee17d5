import { contentPicture, packagedAddress, type PictureKind } from '@/media/pictures/model/contentPicture';
import { useAssetAddress } from './useAssetAddress';

/** The picture at a dotted key of the cloud's catalogue; where that has none, the app's own row of the same name. */
export const useAssetPicture = (key: string, kind: PictureKind = 'tutorial') =>
  contentPicture(kind, useAssetAddress(key) || packagedAddress(key));
