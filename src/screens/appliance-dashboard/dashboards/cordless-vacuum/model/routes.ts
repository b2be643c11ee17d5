import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    CvcDiscover: NoParams;
    /** With the counter of a filter it shows how that one is cleaned. */
    ApplianceHelpCvc: { filterCleaningName?: string };
  }
}
