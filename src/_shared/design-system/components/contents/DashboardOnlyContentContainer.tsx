import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';

/** The page of a dashboard that only offers contents, without controls. */
export function DashboardOnlyContentContainer({ children }: { children?: ReactNode }) {
  const { grid, spacing } = useDesignSystem().semanticTkn;
  return (
    <DSScrollView
      contentContainerStyle={[
        styles.column,
        { gap: spacing.kuv_sem_spacing_xxl, padding: grid.kuv_sem_grid_columns_margin },
      ]}
    >
      {children}
    </DSScrollView>
  );
}

DashboardOnlyContentContainer.displayName = 'DashboardOnlyContent.Container';

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, alignSelf: 'center' },
});
