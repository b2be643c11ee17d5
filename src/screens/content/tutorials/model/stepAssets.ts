import type { TutorialPage, Visual } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { Assets } from '@/services/configuration/model/Configuration';

/** Creates steps or pages with picture URLs from the cloud's catalogue. */
export type StepTable<Step = TutorialPage> = (assets: Assets | undefined) => Step[];

/** The catalogue's animation for a key, with the app's own picture of that name as fallback. */
export const animationAsset = (assets: Assets | undefined, key: string): Visual => ({
  lottieImage: { uri: getAssetByKey(key, assets)?.assetPath },
  ownPicture: packagedAddress(key),
});

/** The same for a picture. */
export const pictureAsset = (assets: Assets | undefined, key: string): Visual => ({
  imageUri: getAssetByKey(key, assets)?.assetPath,
  ownPicture: packagedAddress(key),
});

/** Steps that differ by their number only, from 1. */
export const numbered = <Step>(count: number, stepOf: (number: number) => Step) =>
  Array.from({ length: count }, (_, index) => stepOf(index + 1));
