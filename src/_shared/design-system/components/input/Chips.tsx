/*
 * Draws a pill with a label and an optional icon, announced as a checkbox. The selection belongs
 * to the caller, who gets a bare `onPress` and has to toggle `isSelected`. Selection, disabling
 * and the presence of an icon together choose the tokens for colours and paddings.
 */
import { StyleSheet } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

export interface ChipsProps {
  label: string;
  isSelected?: boolean;
  /**
   * Gets no new state, unlike the `onPress` of `Checkbox`.
   */
  onPress: () => void;
  iconMonochromeName?: AnyIcon;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
}

/** A pill that can be selected, such as a filter. */
export function Chips(props: ChipsProps) {
  const { label, isSelected = false, onPress, iconMonochromeName, isDisabled = false, disabledReason } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { chips } = useDesignSystem().componentTkn;
  // Part of the background tokens' names: a selected, disabled chip takes
  // `kuv_comp_chip_background_selected_disabled`.
  const state = isSelected ? 'selected' : 'unselected';
  const enabledColor = isSelected ? colors.kuv_sem_color_onIndicator_tertiary : colors.kuv_sem_color_onSurface_primary;
  // Disabled wins over selected. The icon and the label share this colour.
  const color = isDisabled ? colors.kuv_sem_color_state_onDisabledContainer : enabledColor;
  // Used on both sides when there is no icon. With an icon, start and end have a token each, and
  // as they are logical sides they follow the reading direction.
  const innerX = chips.kuv_comp_chip_iconFalse_innerX;

  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: isSelected }}
      isDisabled={isDisabled}
      disabledReason={disabledReason}
      onPress={onPress}
      style={[
        styles.chip,
        {
          gap: chips.kuv_comp_chip_gap,
          borderRadius: chips.kuv_comp_chip_cornerRadius,
          backgroundColor: chips[`kuv_comp_chip_background_${state}_${isDisabled ? 'disabled' : 'enabled'}`],
          paddingVertical: chips[`kuv_comp_chip_${iconMonochromeName ? 'iconTrue' : 'iconFalse'}_innerY`],
          paddingStart: iconMonochromeName ? chips.kuv_comp_chip_iconTrue_paddingLeft : innerX,
          paddingEnd: iconMonochromeName ? chips.kuv_comp_chip_iconTrue_paddingRight : innerX,
        },
      ]}
      pressableStyle={{
        backgroundColor: chips[`kuv_comp_chip_background_${state}_pressedStateLayer`],
        borderRadius: chips.kuv_comp_chip_cornerRadius,
      }}
    >
      {iconMonochromeName && <IconMonochrome name={iconMonochromeName} color={color} />}
      <Typography variant={isSelected ? 'body_sm_bold' : 'body_sm_regular'} color={color} numberOfLines={1}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

Chips.displayName = 'Chips';

/**
 * `alignSelf` keeps a chip as wide as its content where a column would stretch it, and `minWidth`
 * keeps one with a very short label from becoming narrower than 44 points.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-start', minWidth: 44 },
});
