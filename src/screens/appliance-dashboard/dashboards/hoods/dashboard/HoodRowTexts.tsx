/*
 * Draws the common start of the control rows, so that they show disabled, waiting and failed
 * changes in the same way. It only displays: presses and values are handled by the rows around it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { FailedChange } from '@/_shared/design-system/components/lists/FailedChange';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { SettingState } from '@/_shared/design-system/model/SettingState';

export interface HoodRowTextsProps {
  icon: AnyIcon;
  title: string;
  /**
   * Left out when missing or empty.
   */
  description?: string;
  disabled: boolean;
  /**
   * 'waiting' adds a spinner at the end and 'failed' a message below the texts. Without a state
   * neither is shown.
   */
  state?: SettingState;
}

/** The start of a row on the dark card: icon, title, and the status of the last change. */
export function HoodRowTexts({ icon, title, description, disabled, state }: HoodRowTextsProps) {
  // One colour for icon, texts and spinner, so that a disabled row turns grey as a whole.
  const color = disabled ? colors.grayNormal : colors.solidWhite;
  return (
    <Box flexGrow={1} flexShrink={1} flexDirection="row" alignItems="center" gap={12}>
      <IconMonochrome name={icon} size="md" color={color} />
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold" color={color}>
          {title}
        </Typography>
        {!!description && (
          <Typography variant="body_sm_regular" color={color}>
            {description}
          </Typography>
        )}
        {state === 'failed' && <FailedChange color={colors.salmonRed} />}
      </Box>
      {state === 'waiting' && <Spinner size={18} color={color} />}
    </Box>
  );
}
