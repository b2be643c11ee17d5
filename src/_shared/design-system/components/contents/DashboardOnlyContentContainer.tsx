/*
 * Puts its children into a scrolling column with a margin around them and equal gaps between them.
 */
import type { ReactNode } from 'react';
import { pageColumn } from '../../model/pageColumn';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';

/** The page of a dashboard that only offers contents, without controls. */
export function DashboardOnlyContentContainer({ children }: { children?: ReactNode }) {
  // CardCarousel takes the same margin token as a negative margin to reach the page edges, so the
  // two have to stay equal.
  const { grid, spacing } = useDesignSystem().semanticTkn;
  return (
    <DSScrollView
      contentContainerStyle={[
        pageColumn,
        { gap: spacing.kuv_sem_spacing_xxl, padding: grid.kuv_sem_grid_columns_margin },
      ]}
    >
      {children}
    </DSScrollView>
  );
}

DashboardOnlyContentContainer.displayName = 'DashboardOnlyContent.Container';
