import { NavigationService } from '@/app/core/NavigationService';

/** Leaves the page without a confirmation. `goBack` would be intercepted by `ExitQuestion`. */
export const quitHabitFlow = () =>
  NavigationService.setParams<'ProfileHabitRefrigerator'>({ openModalExit: false, hasQuit: true });
