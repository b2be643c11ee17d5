import type { ComponentType } from 'react';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import type { AppEpic } from './defineEpic';
import type { Slice } from './defineSlice';

/** How a screen is opened. Its code is neither downloaded nor run before that. */
export interface ScreenEntry {
  load(): Promise<ComponentType>;
  /** The header above the page, for pages that draw none themselves. */
  header?(): Promise<RouteHeader>;
  /** Native transition; `modal` slides up. */
  presentation?: 'card' | 'modal' | 'transparentModal';
  /** Off where leaving by accident would lose something. */
  gestureEnabled?: boolean;
}

/** What one subsystem brings to the app, told in its register.ts. */
export interface Subsystem {
  name: string;
  slices?: readonly Slice<any>[];
  epics?: readonly AppEpic[];
  /** By route name. */
  screens?: Record<string, ScreenEntry>;
}
