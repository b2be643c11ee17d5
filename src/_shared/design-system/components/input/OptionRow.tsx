/*
 * Draws a single choice as a pressable row: an optional icon, a label, an optional description,
 * and a check mark if it's the chosen one. The row holds no state: the parent decides `isSelected`
 * and gets the whole option back through `onSelect`. Padding and minimum height come from the text
 * field's tokens, which keeps the row in line with a field.
 */
import type { SelectOption } from '../../model/SelectOption';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Remark } from '../Remark';
import { Typography } from '../Typography';

interface OptionRowProps {
  option: SelectOption;
  isSelected: boolean;
  onSelect: (option: SelectOption) => void;
}

/** One option of a drop-down or of a sheet to choose from. */
export function OptionRow({ option, isSelected, onSelect }: OptionRowProps) {
  const { colors, spacing } = useDesignSystem().semanticTkn;
  const { textField } = useDesignSystem().componentTkn;
  const { label, description, leftIcon, disabled = false } = option;
  // Shared by the left icon and the label, so both change together; the check mark keeps the
  // primary colour even in a disabled row.
  const color = disabled ? colors.kuv_sem_color_state_onDisabledContainer : colors.kuv_sem_color_onSurface_primary;

  // A disabled option gets no `onPress`, so `onSelect` can't be called for it. A selected one
  // stays pressable and is reported again.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={spacing.kuv_sem_spacing_sm}
      paddingHorizontal={textField.kuv_comp_textField_textContainer_innerX}
      paddingVertical={textField.kuv_comp_textField_textContainer_innerY}
      minHeight={textField.kuv_comp_textField_minHeight}
      backgroundColor={isSelected ? colors.kuv_sem_color_surface_mid : colors.kuv_sem_color_surface_containerLow}
      opacity={disabled ? 0.6 : 1}
      accessibilityRole="menuitem"
      accessibilityState={{ selected: isSelected, disabled }}
      onPress={disabled ? undefined : () => onSelect(option)}
    >
      <Box flex={1} flexDirection="row" alignItems="center" gap={spacing.kuv_sem_spacing_sm}>
        {leftIcon && <IconMonochrome name={leftIcon} color={color} />}
        <Box flex={1}>
          <Typography variant="body_lg_regular" numberOfLines={1} color={color}>
            {label}
          </Typography>
          {!!description && <Remark numberOfLines={1}>{description}</Remark>}
        </Box>
      </Box>
      {isSelected && <IconMonochrome name="icon.cross.check" color={colors.kuv_sem_color_onSurface_primary} />}
    </Box>
  );
}
