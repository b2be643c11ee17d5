/*
 * Chooses between a dot, a disc and a pill, all on the same background colour from the tokens.
 */
import { useDesignSystem } from '../DesignSystemProvider';
import { BadgeDigit } from './BadgeDigit';
import { BadgeDot } from './BadgeDot';
import { BadgeExtended } from './BadgeExtended';

interface BadgeStandardProps {
  type?: 'dot' | 'digit' | 'extended';
  /** A count or a short text. Its length decides on the shape. The dot has none. */
  label?: string;
  accessibilityLabel?: string;
}

export function BadgeStandard({ type = 'dot', label, accessibilityLabel }: BadgeStandardProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const backgroundColor = componentTkn.badge.kuv_comp_badge_background;

  if (type === 'dot') return <BadgeDot backgroundColor={backgroundColor} accessibilityLabel={accessibilityLabel} />;
  // An empty label throws too, not just a missing one.
  if (!label) throw new Error('Property label is required with type digit or extended ');

  // "digit" and "extended" are treated alike: "7" gets the disc even as "extended", and "12" the
  // pill even as "digit". `length` counts UTF-16 units, so most emoji count as two.
  const Form = label.length <= 1 ? BadgeDigit : BadgeExtended;
  return (
    <Form
      label={label}
      backgroundColor={backgroundColor}
      color={semanticTkn.colors.kuv_sem_color_onSurface_inverse}
      accessibilityLabel={accessibilityLabel}
    />
  );
}

BadgeStandard.displayName = 'Badge.Standard';
BadgeStandard.isBadgeStandardComponent = true;
