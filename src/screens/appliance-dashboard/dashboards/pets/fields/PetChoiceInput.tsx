/*
 * Draws a titled group of boxes with icons, of which one can be selected. The component keeps no
 * state: a press only reports the value, and the mark moves when the caller passes it back as
 * `selectedItem`. The generic type ties the choices, the selection and the callback to the same
 * set of values.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';

interface PetChoiceInputProps<Value> {
  /**
   * Already translated, unlike the labels. It's shown above the boxes and also names the group for
   * screen readers.
   */
  inputTitle: string;
  /** Labels are text keys. */
  choices: readonly { value: Value; label: string; icon: IconName }[];
  /**
   * With `undefined` no box is marked, since each choice has a string as its value.
   */
  selectedItem: Value | undefined;
  /**
   * Also called for the box that is already selected, and never with `undefined`, so a selection
   * can be changed here but not cleared.
   */
  onChooseItem: (value: Value) => void;
}

/** A row of boxes with a single selection. */
export const PetChoiceInput = <Value extends string>({
  inputTitle,
  choices,
  selectedItem,
  onChooseItem,
}: PetChoiceInputProps<Value>) => (
  <View style={styles.input} role="group" accessibilityLabel={inputTitle}>
    <Typography variant="body_md_bold">{inputTitle}</Typography>
    <View style={styles.row}>
      {choices.map(({ value, label, icon }) => {
        // Values have to be unique among the choices: they are the React keys, and two equal ones
        // would both be marked.
        const isSelected = value === selectedItem;
        // `accessibilityState` tells screen readers what the colours and the bold label show to
        // others.
        return (
          <CustomPressable
            key={value}
            accessibilityLabel={translate(label)}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onChooseItem(value)}
            style={styles.choice}
          >
            <View style={[styles.box, isSelected ? styles.selected : styles.unselected]}>
              <IconSvgChar iconName={icon} width={32} color={isSelected ? colors.veniceBlu : colors.mineShaft} />
            </View>
            <Typography variant={isSelected ? 'body_sm_bold' : 'body_sm_regular'}>{translate(label)}</Typography>
          </CustomPressable>
        );
      })}
    </View>
  </View>
);

/**
 * React Native counts the border as part of the width and height, so a box stays 56 by 56 with or
 * without it, and nothing moves when the selection changes.
 */
const styles = StyleSheet.create({
  input: { gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  choice: { alignItems: 'center', gap: 4 },
  box: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: sizes.tiny },
  selected: { backgroundColor: colors.jaggedIce },
  unselected: { borderWidth: 1, borderColor: colors.silverChalice },
});
