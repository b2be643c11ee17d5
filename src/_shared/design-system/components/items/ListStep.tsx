/*
 * Lays out the steps of an explanation in a scroll view below an optional heading. The children
 * are first checked for being steps, then reduced to the visible ones, and that result decides
 * between the steps and the replacement for an empty list.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { checkComponentChildrenType } from '../layout/checkComponentChildrenType';
import { hasMarker } from '../layout/hasMarker';
import { Typography } from '../Typography';
import { visibleRows } from './visibleRows';

interface ListStepProps {
  title?: string;
  /** Shown only with a title. */
  description?: string;
  children?: ReactNode;
  /** Shown when there are no steps. */
  ListEmptyComponent?: ReactElement;
  backgroundColor?: string;
}

/** The steps of an explanation. */
export function ListStep({ title, description, children, ListEmptyComponent, backgroundColor }: ListStepProps) {
  // One spacing serves both between the heading and the steps and between the steps.
  const { kuv_sem_spacing_xl: gap } = useDesignSystem().semanticTkn.spacing;
  checkComponentChildrenType({
    parentComponentLabel: 'List.Step',
    childrenComponentLabel: 'Item.Step',
    children,
    // Steps are recognised by a marker, so another component passes the check only if it carries
    // the same one.
    isValidChildElement: (child) => hasMarker(child, 'isItemStepComponent'),
  });
  // Emptiness is judged after filtering, so a list whose steps are all hidden counts as empty too.
  // Without a `ListEmptyComponent` an empty scroll view is rendered.
  const steps = visibleRows(children, true);
  return (
    <Box gap={gap} backgroundColor={backgroundColor}>
      {!!title && (
        <View>
          <Typography variant="title_xs" numberOfLines={2} headingLevel={2}>
            {title}
          </Typography>
          {!!description && (
            <Typography variant="body_md_regular" numberOfLines={2}>
              {description}
            </Typography>
          )}
        </View>
      )}
      {steps.length === 0 && ListEmptyComponent ? (
        ListEmptyComponent
      ) : (
        <DSScrollView contentContainerStyle={{ gap }}>{steps}</DSScrollView>
      )}
    </Box>
  );
}

ListStep.displayName = 'List.Step';
