/*
 * Shows the fixed text "ECO" in a `BadgeExtended`, with colours that depend on `isDisabled`.
 */
import { useDesignSystem } from '../DesignSystemProvider';
import { BadgeExtended } from './BadgeExtended';

interface BadgeEcoProps {
  isDisabled?: boolean;
  accessibilityLabel?: string;
}

/**
 * Without an `accessibilityLabel`, `BadgeExtended` announces the visible text. The disabled state
 * is announced as well, so it isn't told by colour alone.
 */
export function BadgeEco({ isDisabled = false, accessibilityLabel }: BadgeEcoProps) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <BadgeExtended
      label="ECO"
      backgroundColor={isDisabled ? colors.kuv_sem_color_state_disabledContainer : colors.kuv_sem_color_theme_eco}
      color={isDisabled ? colors.kuv_sem_color_state_onDisabledContainer : colors.kuv_sem_color_onSurface_inverse}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: isDisabled }}
    />
  );
}

BadgeEco.displayName = 'Badge.Eco';
BadgeEco.isBadgeEcoComponent = true;
