/*
 * Lays out columns side by side and moves its own edges outwards by a negative margin, which
 * offsets the columns' padding. Children are checked by the marker `isColComponent`.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { checkComponentChildrenType } from './checkComponentChildrenType';
import type { ColProps } from './Col';
import { hasMarker } from './hasMarker';

/** A row of columns, which wraps when there are too many. Its edges align with the contents of the columns. */
export function Row({ children }: { children?: ReactNode }) {
  const { kuv_sem_spacing_sm: usualGutter } = useDesignSystem().semanticTkn.spacing;
  checkComponentChildrenType({
    parentComponentLabel: 'Row',
    childrenComponentLabel: 'Col',
    children,
    isValidChildElement: (child) => hasMarker(child, 'isColComponent'),
  });

  const gutters = Children.toArray(children).flatMap((child) => {
    const gutter = isValidElement<ColProps>(child) ? child.props.paddingGutter : undefined;
    return typeof gutter === 'number' ? [gutter] : [];
  });
  // The smallest gutter counts: with a usual one of 8 and columns of 4 and 12, the margin is -4. A
  // larger one would push the first column's content past the edge.
  return (
    <Box flexDirection="row" flexWrap="wrap" margin={-Math.min(usualGutter, ...gutters)}>
      {children}
    </Box>
  );
}

Row.displayName = 'Row';
