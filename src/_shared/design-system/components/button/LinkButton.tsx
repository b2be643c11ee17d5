/*
 * Renders a text that acts as a link: it has the role `link` and no background until it's pressed.
 * The label also names it for screen readers where it can, and the text's colour and number of
 * lines follow from the props and the user's text size.
 */
import type { ReactNode } from 'react';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useIsLargeText } from '../useIsLargeText';

export interface LinkButtonProps {
  label: ReactNode;
  onPress: () => void;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  numberOfLines?: number;
  /** On a coloured background it's darker. */
  isOnColor?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function LinkButton({
  label,
  onPress,
  isDisabled = false,
  disabledReason,
  numberOfLines,
  isOnColor = false,
  accessibilityHint,
  ...rest
}: LinkButtonProps) {
  // An explicit name comes first, then a label that is a string. A label made of elements yields
  // no name here, so its caller should pass one.
  const accessibilityLabel = rest.accessibilityLabel ?? (typeof label === 'string' ? label : undefined);
  const { componentTkn, semanticTkn } = useDesignSystem();
  const { linkButton } = componentTkn;
  // Large text gets a second line before it's cut off. A `numberOfLines` from the caller replaces
  // either number.
  const usualLines = useIsLargeText() ? 2 : 1;
  // Applies only while the link is enabled; the disabled colour is the same on every background.
  const enabled = isOnColor
    ? semanticTkn.colors.kuv_sem_color_onIndicator_tertiary
    : linkButton.kuv_comp_linkButton_enabled;
  return (
    <CustomPressable
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={disabledReason}
      pressableStyle={{ backgroundColor: linkButton.kuv_comp_linkButton_pressedStateLayer }}
    >
      <Typography
        variant="button_linkButton"
        textAlign="center"
        color={isDisabled ? linkButton.kuv_comp_linkButton_disabled : enabled}
        numberOfLines={numberOfLines ?? usualLines}
      >
        {label}
      </Typography>
    </CustomPressable>
  );
}

LinkButton.displayName = 'Button.Link';
