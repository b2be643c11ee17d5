import type { ComponentType } from 'react';
import { defineSlot } from './points';
import type { RouteName } from './Routes';

/** The screens of the app's navigator, for one that shows them inside a page. */
export const registeredScreens = defineSlot({ of: (_name: RouteName): ComponentType | undefined => undefined });
