/*
 * Builds a tab navigator's state from React Navigation's `TabRouter`, with the given screen
 * elements as its children.
 */
import {
  TabRouter,
  useNavigationBuilder,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import type { ReactNode } from 'react';

type NoEvents = Record<string, never>;

/** The tabs' navigation state. Rendering them is up to the caller. */
export const useTabs = (screens: ReactNode) =>
  useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    NoEvents
  >(TabRouter, { children: screens });

/**
 * Taken from the hook itself, so that it follows whatever the builder returns.
 */
export type Tabs = ReturnType<typeof useTabs>;
