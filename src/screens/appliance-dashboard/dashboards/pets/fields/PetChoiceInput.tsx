import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconBox } from '@/_shared/kuv-ui/components/round-buttons/IconBox';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';

interface PetChoiceInputProps<Value> {
  inputTitle: string;
  /** Labels are text keys. */
  choices: readonly { value: Value; label: string; icon: IconName }[];
  selectedItem: Value | undefined;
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
        const isSelected = value === selectedItem;
        return (
          <View key={`${value}-type`} style={styles.choice}>
            <IconBox
              isSelectableBox
              iconName={icon}
              iconSize={32}
              iconColor={isSelected ? colors.veniceBlu : colors.mineShaft}
              isSelected={isSelected}
              onPress={() => onChooseItem(value)}
              accessibilityLabel={translate(label)}
              style={[styles.box, !isSelected && styles.unselected]}
            />
            <Typography variant={isSelected ? 'body_sm_bold' : 'body_sm_regular'}>{translate(label)}</Typography>
          </View>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  input: { gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  choice: { alignItems: 'center', gap: 4 },
  box: { width: 56, height: 56 },
  unselected: { borderWidth: 1, borderColor: colors.silverChalice },
});
