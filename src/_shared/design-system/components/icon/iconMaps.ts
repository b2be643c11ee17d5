/*
 * Makes one hook for each icon map. A map's module is imported on first use and then shared by the
 * hook's callers.
 */
import { lazyIconMap } from './lazyIconMap';

export const useIconMonochromeMap = lazyIconMap(
  async () => (await import('@/generated/icons/monochrome')).IconMonochromeMap,
);
export const useIconIllustrativeMap = lazyIconMap(
  async () => (await import('@/generated/icons/illustrative')).IconIllustrativeMap,
);
export const useIllustrationMap = lazyIconMap(
  async () => (await import('@/generated/icons/illustrations')).IllustrationMap,
);
