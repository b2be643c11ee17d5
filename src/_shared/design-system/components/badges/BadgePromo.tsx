/*
 * Shows a given label in a `BadgeExtended` with the error colours of the theme, whether it's
 * disabled or not.
 */
import { useDesignSystem } from '../DesignSystemProvider';
import { BadgeExtended } from './BadgeExtended';

interface BadgePromoProps {
  label: string;
  /** Only changes what screen readers announce, not the look. */
  isDisabled?: boolean;
  accessibilityLabel?: string;
}

/**
 * The label is also what screen readers announce, unless there is an `accessibilityLabel`, which
 * replaces it.
 */
export function BadgePromo({ label, isDisabled = false, accessibilityLabel }: BadgePromoProps) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <BadgeExtended
      label={label}
      backgroundColor={colors.kuv_sem_color_state_error}
      color={colors.kuv_sem_color_state_onError}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: isDisabled }}
    />
  );
}

BadgePromo.displayName = 'Badge.Promo';
BadgePromo.isBadgePromoComponent = true;
