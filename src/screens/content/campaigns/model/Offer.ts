import type { PictureKind } from '@/media/pictures/model/contentPicture';

/** What the card of a campaign shows, whichever section it stands in. */
export interface Offer {
  id: string;
  title?: string;
  hasBigTitle?: boolean;
  buttonText?: string;
  image?: string;
  /** The fallback if the image can't be loaded. */
  imageKind?: PictureKind;
  backgroundImage?: string;
  textColor?: string;
  buttonTextColor?: string;
  buttonBackgroundColor?: string;
  onPress: () => void;
}
