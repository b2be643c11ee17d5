/*
 * Draws an icon above a label as one pressable area, which is a checkbox if isDone is given and a
 * button otherwise.
 */
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

interface TaskActionProps {
  icon: AnyIcon;
  label: string;
  /** The action has already been done. */
  isDone?: boolean;
  /**
   * A text both disables the action and explains why, so there is no separate flag. It also fades
   * the button, just as a done action is faded.
   */
  disabledReason?: string;
  onPress: () => void;
  /**
   * Replaces the short visible label for screen readers, so it has to name the task as well.
   */
  accessibilityLabel: string;
}

/** A small button at the end of a task's row. */
export const TaskAction = ({ icon, label, isDone, disabledReason, onPress, accessibilityLabel }: TaskActionProps) => (
  <CustomPressable
    accessibilityRole={isDone === undefined ? 'button' : 'checkbox'}
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ checked: isDone }}
    isDisabled={!!disabledReason}
    disabledReason={disabledReason}
    onPress={onPress}
    style={{
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      opacity: isDone || disabledReason ? 0.5 : 1,
    }}
  >
    <IconMonochrome name={icon} size="sm" colorKey="kuv_sem_color_accent_primary" />
    <Typography variant="body_xs_bold" textAlign="center">
      {label}
    </Typography>
  </CustomPressable>
);
