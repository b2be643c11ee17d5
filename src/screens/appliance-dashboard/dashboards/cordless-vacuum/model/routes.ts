import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    CvcDiscover: NoParams;
    /** If the counter of a filter is given, the instructions for cleaning it are shown. */
    ApplianceHelpCvc: { filterCleaningName?: string };
  }
}
