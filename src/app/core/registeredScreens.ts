import type { ComponentType } from 'react';
import { defineSlot } from './points';
import type { RouteName } from './Routes';

/** The screens of the app's navigator. */
export const registeredScreens = defineSlot({
  /** The component of a route, for a navigator that shows it inside a page. */
  of: (_name: RouteName): ComponentType | undefined => undefined,
  /** Loads a screen's code before it's opened. Never rejects. */
  preload: async (_name: RouteName) => {},
});
