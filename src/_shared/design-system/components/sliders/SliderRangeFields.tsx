/*
 * Keeps typed text apart from the slider's values, so a half-typed number changes nothing until
 * its field loses focus. On blur the text is parsed and checked against the bounds of that field.
 * A valid number goes to the parent through onType, while new values from the parent discard both
 * drafts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/app/core/translate';
import { useDesignSystem } from '../DesignSystemProvider';
import { TextField } from '../input/TextField';

interface SliderRangeFieldsProps {
  /** The valid range of each text field. */
  bounds: { min: readonly [number, number]; max: readonly [number, number] };
  values: readonly number[];
  onType: (end: 'min' | 'max', value: number) => void;
}

/** Text fields for the ends of a range. Invalid input stays in its field, which is then in the error state. */
export function SliderRangeFields({ bounds, values, onType }: SliderRangeFieldsProps) {
  const { spacing } = useDesignSystem().semanticTkn;
  const [typed, setTyped] = useState<{ min?: string; max?: string }>({});
  const [invalid, setInvalid] = useState({ min: false, max: false });

  // Moving a marker overwrites the typed text.
  const present = values.join();
  const [shown, setShown] = useState(present);
  if (shown !== present) {
    setShown(present);
    setTyped({});
    setInvalid({ min: false, max: false });
  }

  const leave = (end: 'min' | 'max') => {
    const text = typed[end];
    if (text === undefined) return;
    const [low, high] = bounds[end];
    // A decimal comma works too: "2,5" gives 2.5. Blank text must become NaN, because Number('')
    // is 0; NaN fails both comparisons below and so counts as invalid.
    const value = text.trim() ? Number(text.replace(',', '.')) : Number.NaN;
    const isValid = value >= low && value <= high;
    setInvalid({ ...invalid, [end]: !isValid });
    if (!isValid) return;
    // The draft is dropped here as well, since the parent may round the number to the value it
    // already has. Then the joined values stay equal and the reset above doesn't run.
    setTyped({ ...typed, [end]: undefined });
    onType(end, value);
  };

  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: spacing.kuv_sem_spacing_lg }}>
      {(['min', 'max'] as const).map((end, index) => (
        <View key={end} style={{ flexShrink: 1 }}>
          <TextField
            label={translate(end === 'min' ? 'DS.GENERAL.MIN' : 'DS.GENERAL.MAX')}
            value={typed[end] ?? String(values[index])}
            initialState={invalid[end] ? 'error' : 'enabled'}
            keyboardType="number-pad"
            onChange={(text) => setTyped({ ...typed, [end]: text })}
            onBlurAction={() => leave(end)}
          />
        </View>
      ))}
    </View>
  );
}
