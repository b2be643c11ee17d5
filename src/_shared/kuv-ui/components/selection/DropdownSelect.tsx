/*
 * Combines an accordion with a radio group: the header shows the current choice, the content the
 * options. Only the open state lives here; the choice belongs to the parent and comes back through
 * `selected`. What an option looks like is left to the two render functions, so options can be of
 * any type.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Accordion } from '../rows/Accordion';

interface DropdownSelectProps<Option> {
  options: readonly Option[];
  /**
   * Compared with `===`. For objects it must be the very one from `options`, since an equal copy
   * would leave all options unchecked.
   */
  selected?: Option;
  onSelect: (option: Option) => void;
  /**
   * Receives `undefined` until something is chosen, so it has to provide a text for that case.
   */
  renderHeader: (selected: Option | undefined, isOpen: boolean) => ReactNode;
  renderItem: (option: Option, isSelected: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A row that shows the choice, and opens for another one. */
export function DropdownSelect<Option>(props: DropdownSelectProps<Option>) {
  const { options, selected, onSelect, renderHeader, renderItem, style } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Closes the list and then reports, also when the option was already selected. Pressing the
  // header only toggles the list and reports nothing.
  const choose = (option: Option) => {
    setIsOpen(false);
    onSelect(option);
  };
  return (
    <Accordion
      noBackground
      open={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      header={renderHeader(selected, isOpen)}
      containerStyle={[styles.frame, style]}
      content={
        <View role="radiogroup">
          {options.map((option, index) => (
            <CustomPressable
              // oxlint-disable-next-line react/no-array-index-key -- options are of any kind
              key={index}
              accessibilityRole="radio"
              accessibilityState={{ checked: option === selected }}
              onPress={() => choose(option)}
              style={styles.option}
              pressableStyle={styles.pressed}
            >
              {renderItem(option, option === selected)}
            </CustomPressable>
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 10, backgroundColor: colors.solidWhite },
  option: { justifyContent: 'center', minHeight: 44, borderTopWidth: 1, borderTopColor: colors.alto },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
});
