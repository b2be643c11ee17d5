/*
 * Gives a page one drawer for all its programs: open() stores the program and shows the drawer,
 * and the page renders `drawer`. After closing, the program is kept and only isVisible changes, so
 * the drawer stays mounted and can slide out.
 */
import { useState, type ComponentProps } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { HobProgram } from '../model/HobProgram';
import type { StartCookingDrawer } from './StartCookingDrawer';

type DrawerProps = ComponentProps<typeof StartCookingDrawer>;

const LoadedDrawer = lazyPart<DrawerProps>(
  'StartCookingDrawer',
  async () => (await import('./StartCookingDrawer')).StartCookingDrawer,
);

/** The start drawer for pages with several programs. Its code is loaded when it's first opened. */
export function useStartDrawer(options?: Pick<DrawerProps, 'preSelectedCoil' | 'context' | 'title'>) {
  // The wrapping object makes `chosen` truthy even after open(undefined), so the drawer is
  // rendered without a program too.
  const [chosen, setChosen] = useState<{ program: HobProgram | undefined }>();
  const [isVisible, setIsVisible] = useState(false);
  return {
    open(program: HobProgram | undefined) {
      setChosen({ program });
      setIsVisible(true);
    },
    drawer: chosen && <LoadedDrawer {...options} {...chosen} isVisible={isVisible} setVisibleDrawer={setIsVisible} />,
  };
}
