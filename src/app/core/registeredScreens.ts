import type { ComponentType } from 'react';
import { defineSlot } from './points';
import type { RouteName } from './Routes';

/** The screens of the app's navigator. */
export const registeredScreens = defineSlot({
  /** For a navigator that shows them inside a page. */
  of: (_name: RouteName): ComponentType | undefined => undefined,
  /** Loads one ahead of its opening, and never fails. */
  preload: async (_name: RouteName) => {},
});
