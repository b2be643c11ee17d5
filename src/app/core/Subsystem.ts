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
  /** Off where leaving by accident would lose something. */
  gestureEnabled?: boolean;
  animation?: 'none';
  /** It begins afresh each time it comes into sight. */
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
 * Slices and epics that the home does without. They are loaded before one of the subsystem's screens shows, and with
 * the first action of one of the slices. Until then its epics hear nothing.
 */
export interface LateLogic {
  /** The names of the slices that `load` brings. */
  slices: readonly string[];
  /** Actions of others that load it too. */
  on?: readonly { type: string }[];
  load(): Promise<Logic>;
}

/** What one subsystem brings to the app, told in its register.ts. Its own `slices` and `epics` load before the home. */
export interface Subsystem extends Logic {
  name: string;
  logic?: LateLogic;
  screens?: Screens;
}
