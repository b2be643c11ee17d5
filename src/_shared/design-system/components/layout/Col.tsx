import type { ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

export interface ColProps {
  /** How many columns of the grid it covers; all of them by default. */
  span?: number;
  /** How many columns stay empty before it. */
  offset?: number;
  paddingGutter?: number;
  children?: ReactNode;
}

export function Col({ span, offset = 0, paddingGutter = 8, children }: ColProps) {
  const { kuv_sem_grid_columns_count: columns } = useDesignSystem().semanticTkn.grid;
  const covered = Math.max(1, Math.min(span ?? columns, columns));
  const skipped = Math.max(0, Math.min(offset, columns - covered));
  return (
    <Box
      width={`${(covered / columns) * 100}%`}
      marginLeft={skipped > 0 ? `${(skipped / columns) * 100}%` : 0}
      padding={paddingGutter}
    >
      <Box flexGrow={1}>{children}</Box>
    </Box>
  );
}

Col.displayName = 'Col';
Col.isColComponent = true;
