import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import type { SheetSurfaceProps } from '@/_shared/design-system/components/sheet/SheetSurface';

/** The sheet under all older drawers, loaded when the first of them opens. */
export const Drawer = lazyOverlay<SheetSurfaceProps>(
  'Drawer',
  async () => (await import('@/_shared/design-system/components/sheet/SheetSurface')).SheetSurface,
);
