/*
 * Passes its children to a check for the skeumorphic marker, then centres them with automatic
 * margins.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { checkComponentChildrenType } from '../layout/checkComponentChildrenType';
import { hasMarker } from '../layout/hasMarker';

/** The place of the appliance's picture, above the contents. */
export function DashboardOnlyContentSkeumorphic({ children }: { children?: ReactNode }) {
  const { spacing } = useDesignSystem().semanticTkn;
  checkComponentChildrenType({
    parentComponentLabel: 'DashboardOnlyContentSkeumorphic',
    childrenComponentLabel: 'Skeumorphic',
    children,
    isValidChildElement: (child) => hasMarker(child, 'isSkeumorphicComponent'),
  });
  // The container already puts a gap of xxl below this section. Adding the difference between xxxl
  // and xxl makes the distance to the next section xxxl in total, so both places depend on the
  // same token.
  return (
    <Box margin="auto" marginBottom={spacing.kuv_sem_spacing_xxxl - spacing.kuv_sem_spacing_xxl}>
      {children}
    </Box>
  );
}

DashboardOnlyContentSkeumorphic.displayName = 'DashboardOnlyContent.Skeumorphic';
DashboardOnlyContentSkeumorphic.isDashboardOnlyContentSkeumorphicComponent = true;
