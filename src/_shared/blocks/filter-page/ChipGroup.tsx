/*
 * Draws the choices as chips and passes the complete new selection to `onChange` at each press.
 * The parent owns `values`; the only state here is whether a long group is unfolded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoreLink } from '@/_shared/design-system/components/button/MoreLink';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { toggled, type Choice } from '../choices/model/Choice';

interface ChipGroupProps<Value> {
  title: string;
  /**
   * Values need distinct texts, as `String(value)` is the key: 1 and "1" would clash.
   */
  choices: readonly Pick<Choice<Value>, 'value' | 'label' | 'icon' | 'disabledReason'>[];
  values: readonly Value[];
  onChange: (values: Value[]) => void;
}

/** In longer groups only the first ones and the selected ones are shown initially. */
const FIRST = 12;

/** Chips under a title, of which any number can be selected. Renders nothing without choices. */
export function ChipGroup<Value>({ title, choices, values, onChange }: ChipGroupProps<Value>) {
  // Stays above the early return, so that the hook also runs while there are no choices.
  const [isUnfolded, setIsUnfolded] = useState(false);
  if (choices.length === 0) return null;
  // The order of `choices` is kept. Of 14 choices with only the last selected, 13 are shown. Once
  // deselected, that chip disappears again while the group is folded.
  const shown = choices.filter(({ value }, place) => isUnfolded || place < FIRST || values.includes(value));
  return (
    <PageSection title={title}>
      <View role="group" accessibilityLabel={title} style={styles.chips}>
        {shown.map(({ value, label, icon, disabledReason }) => (
          <Chips
            key={String(value)}
            label={label}
            iconMonochromeName={icon}
            isSelected={values.includes(value)}
            isDisabled={!!disabledReason}
            disabledReason={disabledReason}
            onPress={() => onChange(toggled(values, value))}
          />
        ))}
      </View>
      {choices.length > FIRST && <MoreLink isUnfolded={isUnfolded} onChange={setIsUnfolded} />}
    </PageSection>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
