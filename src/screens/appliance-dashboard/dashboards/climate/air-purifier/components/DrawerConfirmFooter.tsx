/*
 * Draws a drawer's bottom row, in which the main button takes the width that an optional round
 * button leaves. A problem disables only the main button, while loading also disables the round
 * one.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SettledButton } from '@/_shared/design-system/components/button/SettledButton';
import type { DrawerAction } from './PurifierDrawer';

interface DrawerConfirmFooterProps {
  buttonText: string;
  onPressButton: () => void;
  /** If set, the button is disabled, and pressing it shows this text. */
  problem?: string;
  isLoading?: boolean;
  /** A round button before the main one. */
  icon?: DrawerAction;
}

/**
 * The check is against undefined, so even an empty `problem` disables the button. Callers have to
 * pass undefined when nothing is wrong.
 */
export function DrawerConfirmFooter({ buttonText, onPressButton, problem, isLoading, icon }: DrawerConfirmFooterProps) {
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      {icon && <IconButton {...icon} variant="secondary" isDisabled={isLoading} />}
      <Box flex={1}>
        <SettledButton
          isFullWidth
          label={buttonText}
          onPress={onPressButton}
          isDisabled={problem !== undefined}
          disabledReason={problem}
          isLoading={isLoading}
          testID="ConfirmBtn"
        />
      </Box>
    </Box>
  );
}
