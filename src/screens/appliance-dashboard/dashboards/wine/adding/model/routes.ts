import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    AddBottle: {
      /** Set if it was opened from a food inventory. */
      originScreen?: string;
      /** Opens the form instead of the camera. */
      isByHand?: boolean;
    };
    /** Takes a photo for the open form of a bottle. */
    BottlePhotoUpload: NoParams;
  }
}
