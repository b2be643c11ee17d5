import { contentPicture, packagedAddress, type PictureKind } from '@/media/pictures/model/contentPicture';
import { useAssetAddress } from '../../kuv-ui/components/animation/useAssetAddress';

/** The picture with a dotted key in the cloud's catalogue, or else the app's own picture of the same name. */
export const useAssetPicture = (key: string, kind: PictureKind = 'tutorial') =>
  contentPicture(kind, useAssetAddress(key) || packagedAddress(key));
