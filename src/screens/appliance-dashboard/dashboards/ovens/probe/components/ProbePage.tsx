/*
 * Frames a probe screen with its header and puts the children below it, inside a context that
 * tells them they are under a header. Whether the help is open is kept in the accessories slice
 * and not in the page, so other code can read or change it too.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProbeAccessoryHeader } from '@/screens/enrollment/help/headers/ProbeAccessoryHeader';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';

/**
 * Leaves out the three props that the page fills in itself, so a caller cannot pass a different
 * route or help state.
 */
type HeaderProps = Omit<ComponentProps<typeof ProbeAccessoryHeader>, 'route' | 'helpModal' | 'setShowHelpModal'>;

/** A page with the header for probes. */
export function ProbePage({ children, ...header }: HeaderProps & { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const route = useKuvRoute();
  const helpModal = useAppSelector(probeSelectors.getHelpModal);
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <ProbeAccessoryHeader
        {...header}
        route={route}
        helpModal={helpModal}
        setShowHelpModal={(isShown) => dispatch(probeActions.setShowHelpModal(isShown))}
      />
      <UnderHeaderContext value>{children}</UnderHeaderContext>
    </Box>
  );
}
