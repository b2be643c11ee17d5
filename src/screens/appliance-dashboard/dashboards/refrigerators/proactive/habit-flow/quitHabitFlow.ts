import { NavigationService } from '@/app/core/NavigationService';

/** Leaves the page without another question. A plain step back would be held by `ExitQuestion`. */
export const quitHabitFlow = () =>
  NavigationService.setParams<'ProfileHabitRefrigerator'>({ openModalExit: false, hasQuit: true });
