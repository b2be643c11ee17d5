import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { pictures } from './pictures';

export interface RemoteControlStep {
  /** A text key. */
  text: string;
  /** Undefined if the cloud's catalogue doesn't have it. */
  image?: string;
  /** The app's own picture, used if `image` is missing or can't be loaded. */
  fallback?: string;
  styleImage?: { width: number | `${number}%`; height: number };
}

export type Steps = readonly RemoteControlStep[];
export type StepTable = Readonly<Record<string, Steps | undefined>>;

type OwnPicture = keyof typeof pictures;

/** A step whose picture comes with the app. */
export const step = (text: string, picture: OwnPicture): RemoteControlStep => ({
  text,
  image: packagedAddress(picture),
});

/** Makes steps whose pictures lie in the cloud's catalogue, at group/entry/item. */
export const stepsFrom =
  (assets: Assets | undefined) =>
  (
    text: string,
    place: string,
    fallback: OwnPicture,
    styleImage?: RemoteControlStep['styleImage'],
  ): RemoteControlStep => ({
    text,
    image: getAssetByKey(place.replaceAll('/', '.'), assets)?.assetPath,
    fallback: packagedAddress(fallback),
    styleImage,
  });
