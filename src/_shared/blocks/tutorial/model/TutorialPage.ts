import type { ReactNode } from 'react';
import type { IllustrationName } from '@/media/icons/model/illustrations';

/** What a page or a step shows above its texts. An animation wins over a picture. */
export interface Visual {
  lottieImage?: { uri?: string };
  /** The address in `lottieImage` is that of a still picture. */
  fromImageUri?: boolean;
  imageUri?: string;
  /** The address of a picture that comes with the app: it stands there while the others can't be had. */
  ownPicture?: string;
  illustrationName?: IllustrationName;
}

/** A page of tips. Its texts are translated. */
export interface TutorialPage extends Visual {
  title?: string;
  description?: string;
  /** Below the texts. */
  children?: ReactNode;
}

/** A step of a walkthrough. Its texts are keys. */
export interface WalkthroughStep extends Visual {
  title: string;
  description: string;
  /** A drawing in place of picture and animation. */
  svg?: ReactNode;
}
