import type { ReactNode } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { DesignSystemProvider } from '@/_shared/design-system/components/DesignSystemProvider';

/** The design system, which doesn't know the store. */
export const AppDesign = ({ children }: { children: ReactNode }) => (
  <DesignSystemProvider isOffline={useIsOffline()}>{children}</DesignSystemProvider>
);
