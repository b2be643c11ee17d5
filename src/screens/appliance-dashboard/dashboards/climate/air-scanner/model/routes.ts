/*
 * Adds the scanner's two screens to the app's route types by declaration merging.
 */
import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    AirTracking: NoParams;
    ASWalkthrough: WalkthroughParams;
  }
}
