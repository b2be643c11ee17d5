/*
 * Draws a field that shows the chosen option and opens a sheet with all options when pressed.
 * Choosing one closes the sheet, stores the id and then tells the caller. The shown option is
 * derived from the id on each render, so the options may change without the state being touched.
 * The generated id links the field to its error message.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectOption } from '../../model/SelectOption';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { BottomSheet } from '../sheet/BottomSheet';
import { Typography } from '../Typography';
import { FieldMessage } from './FieldMessage';

interface DropdownProps {
  label: string;
  options: readonly SelectOption[];
  /** Makes it a controlled component; otherwise it starts with `defaultSelectedId` and holds the selection itself. */
  selectedId?: string;
  /**
   * Read on the first render only; a later change has no effect.
   */
  defaultSelectedId?: string;
  /** Called with the whole option. */
  onSelect: (option: SelectOption) => void;
  placeholder?: string;
  errorMessage?: string;
  isDisabled?: boolean;
}

/** A select field, whose options open in a sheet. */
export function Dropdown({
  label,
  options,
  selectedId,
  defaultSelectedId,
  onSelect,
  placeholder,
  errorMessage,
  isDisabled = false,
}: DropdownProps) {
  const { colors, borders } = useDesignSystem().semanticTkn;
  const { textField } = useDesignSystem().componentTkn;
  // Drives both the sheet's visibility and the `expanded` state that screen readers get.
  const [isOpen, setIsOpen] = useState(false);
  const messageId = useId();
  const [ownId, setOwnId] = useState(defaultSelectedId);

  // With `selectedId` "1" the field stays at "1" after "2" is chosen, until the caller passes "2".
  // Without `selectedId` the own id decides, so "2" shows at once.
  const chosenId = selectedId ?? ownId;
  // Undefined when nothing is chosen and also when no option has the id. The field then shows the
  // placeholder in the muted colour.
  const chosen = options.find(({ id }) => id === chosenId);
  const radius = textField.kuv_comp_textField_cornerRadius;
  const muted = isDisabled || !chosen;
  const labelColor = errorMessage ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_onSurface_secondary;

  // The value line falls back to a space when there is neither an option nor a placeholder, so
  // that it keeps its height.
  return (
    <View style={{ gap: textField.kuv_comp_textField_gap }}>
      <CustomPressable
        accessibilityHint={errorMessage}
        aria-describedby={errorMessage && messageId}
        accessibilityState={{ expanded: isOpen }}
        isDisabled={isDisabled}
        onPress={() => setIsOpen(true)}
        style={[
          styles.field,
          {
            minHeight: textField.kuv_comp_textField_minHeight,
            paddingHorizontal: textField.kuv_comp_textField_textContainer_innerX,
            borderRadius: radius,
            borderWidth: borders.kuv_sem_border_weight_1,
            borderColor: errorMessage ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_stroke_outline_primary,
            backgroundColor: isDisabled
              ? colors.kuv_sem_color_state_disabledContainer
              : colors.kuv_sem_color_surface_containerLow,
          },
        ]}
        pressableStyle={{ backgroundColor: colors.kuv_sem_color_stateLayer_neutral, borderRadius: radius }}
      >
        <View style={styles.text}>
          <Typography variant="body_xs_regular" numberOfLines={1} color={labelColor}>
            {label}
          </Typography>
          <Typography
            variant="body_md_regular"
            numberOfLines={1}
            color={muted ? colors.kuv_sem_color_state_onDisabledContainer : colors.kuv_sem_color_onSurface_primary}
          >
            {chosen?.label ?? placeholder ?? ' '}
          </Typography>
        </View>
        <IconMonochrome
          name="icon.common.chevron-down"
          colorKey={isDisabled ? 'kuv_sem_color_state_onDisabledContainer' : undefined}
        />
      </CustomPressable>
      <FieldMessage
        id={messageId}
        error={errorMessage}
        style={{ paddingHorizontal: textField.kuv_comp_textField_textContainer_innerX }}
      />
      <BottomSheet.Select
        title={label}
        options={options}
        selectedId={chosenId}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        onSelect={(option) => {
          setIsOpen(false);
          // Also stored when the caller controls the selection. It has no visible effect as long
          // as `selectedId` is given.
          setOwnId(option.id);
          // Called for whatever the sheet reports, without a comparison with the current choice,
          // so a caller shouldn't take the call as proof of a change.
          onSelect(option);
        }}
      />
    </View>
  );
}

Dropdown.displayName = 'Inputs.Dropdown';

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
