import type { ReactNode } from 'react';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';

/** Cards in a line that scrolls to both edges of the page. */
export function Strip({ gap = 8, children }: { gap?: number; children: ReactNode }) {
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  return (
    <DSScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap, paddingHorizontal: margin }}
    >
      {children}
    </DSScrollView>
  );
}
