/*
 * Shows a running task with its title, a progress text and, while active, a bar. The texts go
 * through ItemCore, the bar is a separate ProgressBar below it.
 */
import { useDesignSystem } from '../DesignSystemProvider';
import { ItemCore } from '../lists/ItemCore';
import { ProgressBar, type ProgressBarProps } from '../progress/ProgressBar';
import { CardFrame } from './CardFrame';

interface ProgressCardProps {
  /** "active" shows the bar. */
  state?: string;
  title?: string;
  progressText?: string;
  progressBar?: ProgressBarProps;
  /** The card is one element for screen readers. */
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** Something that takes a while, such as an update. */
export function ProgressCard(props: ProgressCardProps) {
  const { state, title, progressText, progressBar, accessible = true, accessibilityLabel } = props;
  const { spacing } = useDesignSystem().semanticTkn;
  // The progress text is used twice, as visible feedback and as the accessibility value, so both
  // say the same. The bar needs the state "active" as well as its props. It takes the title as its
  // accessibility label unless progressBar brings one, because the spread comes last.
  return (
    <CardFrame
      accessible={accessible}
      justifyContent="space-between"
      gap={spacing.kuv_sem_spacing_lg}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadiusKey="kuv_sem_border_radius_md"
    >
      <ItemCore
        title={title}
        feedback={{ label: progressText }}
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: progressText }}
      />
      {state === 'active' && progressBar && <ProgressBar accessibilityLabel={title} {...progressBar} />}
    </CardFrame>
  );
}

ProgressCard.displayName = 'Cards.Progress';
// Marks the component function, so the flag can be read from an element's type.
ProgressCard.isProgressCardComponent = true;
