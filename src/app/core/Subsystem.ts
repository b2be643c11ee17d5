import type { ComponentType } from 'react';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import type { AppEpic } from './defineEpic';
import type { Slice } from './defineSlice';
import type { Contribution } from './points';
import type { Routes } from './Routes';
import type { Subject, SubjectFor } from './Subject';

/** How a screen is opened. Its code is neither downloaded nor run before that. */
export interface ScreenEntry {
  load(): Promise<ComponentType>;
  /** The header above the page, for pages that draw none themselves. */
  header?(): Promise<RouteHeader>;
  subject?: Subject;
  /** Native transition; `modal` slides up. */
  presentation?: 'card' | 'modal' | 'transparentModal';
  /** Whether a swipe goes back. Off where leaving by accident would lose something. */
  gestureEnabled?: boolean;
  animation?: 'none';
  /** Unmounts the screen when it loses focus, so that its state is reset. */
  unmountOnBlur?: boolean;
}

/** Screens by the names of their routes. */
export type Screens = { [Name in keyof Routes]?: ScreenEntry & SubjectFor<Routes[Name]> };

export interface Logic {
  slices?: readonly Slice<any>[];
  epics?: readonly AppEpic[];
  /** What it adds to the points of others: `point.with(...)`. */
  brings?: readonly Contribution[];
}

/**
 * Slices and epics that the home does without. They are loaded before one of the subsystem's screens opens, or with the
 * first action of one of the slices. The epics then receive the actions that they have missed.
 */
export interface LateLogic {
  /** The names of the slices that `load` brings. */
  slices: readonly string[];
  /** Actions of other subsystems that also trigger the loading. */
  on?: readonly { type: string }[];
  load(): Promise<Logic>;
}

/**
 * What one subsystem adds to the app, exported by its register.ts. Its own `slices` and `epics` load before the home.
 */
export interface Subsystem extends Logic {
  name: string;
  logic?: LateLogic;
  /** What each of its screens is about that doesn't say otherwise. */
  subject?: Subject;
  screens?: Screens;
}
