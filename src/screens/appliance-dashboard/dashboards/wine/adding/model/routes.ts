import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    AddBottle: {
      /** The inventory of food from which the person has come. */
      originScreen?: string;
      /** Begins with the form in place of the camera. */
      isByHand?: boolean;
    };
    /** Takes the picture of a bottle whose form is open. */
    BottlePhotoUpload: NoParams;
  }
}
