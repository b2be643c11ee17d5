/*
 * Lays out hints on two levels: a grid of cards, and a scrolling column of tips. In the grid, each
 * card's padding of 6 leaves 12 between neighbours, and the margin of -6 takes it back at the
 * outer edges. The column checks the kind of its children and then leaves out the hidden ones.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { checkComponentChildrenType } from '@/_shared/design-system/components/layout/checkComponentChildrenType';

interface Tip {
  /**
   * If it isn't given, the component's default decides; without either, the tip is left out.
   */
  isVisible?: boolean;
}

/** Cards, two in a row. */
export const TipsHintsMainLevel = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" margin={-6}>
    {Children.map(children, (card) => (
      <Box width="50%" flexGrow={1} padding={6} flexDirection="row">
        {card}
      </Box>
    ))}
  </Box>
);

/**
 * Reads marks set on the component itself, not on the element. `isVisible` looks up `defaultProps`
 * by hand, so a default counts even where React hasn't merged it into the props. An explicit false
 * still wins over a default of true, as `??` keeps it.
 */
const componentOf = ({ type }: ReactElement) => type as { isAccordionTipComponent?: boolean; defaultProps?: Tip };
const isVisible = (child: ReactNode) =>
  isValidElement<Tip>(child) && (child.props.isVisible ?? componentOf(child).defaultProps?.isVisible);

/** A page of tips that open to be read. */
export function TipsHintsSecondLevel({
  children,
  centerContent = false,
}: {
  children: ReactNode;
  centerContent?: boolean;
}) {
  const { spacing } = useDesignSystem().semanticTkn;
  // Gets the children before they're filtered, hidden tips included.
  checkComponentChildrenType({
    parentComponentLabel: 'TipsHints.SecondLevel',
    childrenComponentLabel: 'Accordion.Tip',
    children,
    isValidChildElement: (child) => Boolean(componentOf(child).isAccordionTipComponent),
  });
  return (
    <Box height="100%" backgroundColorKey="kuv_sem_color_surface_low">
      <DSScrollView
        nestedScrollEnabled
        contentContainerStyle={{
          gap: spacing.kuv_sem_spacing_xl,
          paddingHorizontal: spacing.kuv_sem_spacing_xl,
          paddingBottom: spacing.kuv_sem_spacing_xxl,
          alignItems: centerContent ? 'center' : 'flex-start',
        }}
      >
        {Children.toArray(children).filter(isVisible)}
      </DSScrollView>
    </Box>
  );
}

TipsHintsSecondLevel.displayName = 'TipsHints.SecondLevel';

export const TipsHints = { MainLevel: TipsHintsMainLevel, SecondLevel: TipsHintsSecondLevel };
