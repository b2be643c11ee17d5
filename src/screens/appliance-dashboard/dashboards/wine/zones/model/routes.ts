/*
 * Adds SetPrograms, which takes no parameters, to the app's typed routes.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    SetPrograms: NoParams;
  }
}
