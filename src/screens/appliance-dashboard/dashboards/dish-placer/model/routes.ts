/*
 * Adds the dish placer's three screens to the app's typed routes, without parameters.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    CrockerySelection: NoParams;
    TypologySelection: NoParams;
    SuggestedBasket: NoParams;
  }
}
