import type { ReactNode } from 'react';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

export interface LinkButtonProps {
  label: ReactNode;
  onPress: () => void;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  numberOfLines?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function LinkButton({
  label,
  onPress,
  isDisabled = false,
  disabledReason,
  numberOfLines = 1,
  accessibilityHint,
  ...rest
}: LinkButtonProps) {
  const accessibilityLabel = rest.accessibilityLabel ?? (typeof label === 'string' ? label : undefined);
  const { linkButton } = useDesignSystem().componentTkn;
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
        color={isDisabled ? linkButton.kuv_comp_linkButton_disabled : linkButton.kuv_comp_linkButton_enabled}
        numberOfLines={numberOfLines}
      >
        {label}
      </Typography>
    </CustomPressable>
  );
}

LinkButton.displayName = 'Button.Link';
