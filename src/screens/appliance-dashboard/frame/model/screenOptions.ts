import type { ScreenEntry } from '@/app/core/Subsystem';

/** For routes that come without a transition, and begin afresh each time they are shown. */
export const defaultScreenOptions = { animation: 'none', unmountOnBlur: true } satisfies Partial<ScreenEntry>;

/** Sliders and carousels reach the edge of a dashboard: a swipe there doesn't leave it. */
export const tabViewScreenOptions = { gestureEnabled: false } satisfies Partial<ScreenEntry>;
