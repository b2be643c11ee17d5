import type { ScreenEntry } from '@/app/core/Subsystem';

/** For routes without a transition, which are remounted each time they are shown. */
export const defaultScreenOptions = { animation: 'none', unmountOnBlur: true } satisfies Partial<ScreenEntry>;

/** Disables the back gesture, as it would conflict with sliders and carousels at the edge of the screen. */
export const tabViewScreenOptions = { gestureEnabled: false } satisfies Partial<ScreenEntry>;
