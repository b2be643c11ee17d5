/*
 * Adds the television's walkthrough and its parameters to the typed routes.
 */
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    TVWalkthrough: WalkthroughParams;
  }
}
