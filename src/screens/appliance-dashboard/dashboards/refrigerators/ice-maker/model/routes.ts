/*
 * Adds both ice maker screens and their parameters to the typed routes.
 */
import type { NoParams } from '@/app/core/Routes';
import type { IceMakerEntry } from './iceMaker';

declare module '@/app/core/Routes' {
  interface Routes {
    IceMakerTypes: NoParams;
    IceMakerDetails: { iceMakerData: IceMakerEntry };
  }
}
