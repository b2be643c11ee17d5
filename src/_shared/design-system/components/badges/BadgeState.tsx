/*
 * Maps the state to a pair of colours and shows the label with them in a `BadgeExtended`.
 */
import { badgeStateVariants, type BadgeStateVariant } from '../../model/badgeVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { BadgeExtended } from './BadgeExtended';

export interface BadgeStateProps {
  label?: string;
  variant: BadgeStateVariant;
  /** Uses the "disabled" look, whatever the variant. */
  isDisabled?: boolean;
  accessibilityLabel?: string;
}

/** The state of an item: on, off, nearly empty … */
export function BadgeState({ label = '', variant, isDisabled = false, accessibilityLabel }: BadgeStateProps) {
  const variants = badgeStateVariants({ semanticTokens: useDesignSystem().semanticTkn });
  // A variant that the table lacks gets the disabled colours as well, instead of none.
  const colors = (!isDisabled && variants[variant]) || variants.disabled;
  return (
    <BadgeExtended
      label={label}
      {...colors}
      hasDot={variant === 'inProgress'}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: isDisabled }}
    />
  );
}

BadgeState.displayName = 'Badge.State';
BadgeState.isBadgeStateComponent = true;
