import type { ReactNode } from 'react';
import type { IllustrationName } from '@/media/icons/model/illustrations';

/** What a page or a step shows above its texts. An animation takes precedence over a picture. */
export interface Visual {
  lottieImage?: { uri?: string };
  /** `lottieImage` contains the URL of a still picture. */
  fromImageUri?: boolean;
  imageUri?: string;
  /** The URL of a bundled picture, shown when the others can't be loaded. */
  ownPicture?: string;
  illustrationName?: IllustrationName;
}

/** A page of tips. Its texts are already translated. */
export interface TutorialPage extends Visual {
  title?: string;
  description?: string;
  /** Below the texts. */
  children?: ReactNode;
}

/** A step of a walkthrough. Its texts are text keys. */
export interface WalkthroughStep extends Visual {
  title: string;
  description: string;
  /** A drawing in place of picture and animation. */
  svg?: ReactNode;
}
