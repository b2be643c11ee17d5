/*
 * Chooses an input by the parameter that is edited and hands the text back to the parent, which
 * owns the value. A comment gets a multiline field and a position a single choice; what is left is
 * a number, described by the numbers table. Typed numbers pass validateNumberInput first, so a
 * refused text never reaches the parent and the field keeps its former value.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { positionData } from '../../model/positions';
import { getEditHeaderTitle } from '../../model/wineTexts';
import type { VWCParameterToEdit } from '../model/VWCParameterToEdit';
import { validateNumberInput } from '../model/wineNumbers';

interface WineValueInputProps {
  parameter: VWCParameterToEdit;
  text: string;
  onChange: (text: string) => void;
}

/**
 * The kind is used twice, as the rule for validateNumberInput and to choose the keyboard, which
 * has a decimal separator for prices.
 */
const numbers = { PRICE: { kind: 'price', unit: '€' }, VINTAGE: { kind: 'year', unit: '' } } as const;

/** The input for a single value of a wine: a large number, a multiline text, or a shelf. */
export function WineValueInput({ parameter, text, onChange }: WineValueInputProps) {
  const label = translate(getEditHeaderTitle(parameter));
  // This hook has to stay above the early returns, since React needs the same hooks in the same
  // order at every render, also when the parameter changes.
  const { fontFamily, fontSize } = useFont({ variant: 'title_lg', fontSize: 40 });
  if (parameter === 'COMMENT') {
    return (
      <TextField label={label} value={text} multiline numberOfLines={6} maxLength={500} onChange={onChange} autoFocus />
    );
  }
  if (parameter === 'POSITION') {
    const choices = positionData.map(({ value, title }) => ({ value, label: translate(title) }));
    return <OneChoice accessibilityLabel={label} choices={choices} value={text} onChange={onChange} />;
  }
  // Comment and position have returned by now, so the parameter is a key of numbers. A further
  // parameter needs an entry there or a branch of its own above. The field is four times the font
  // size wide, 160 for a size of 40.
  const { kind, unit } = numbers[parameter];
  return (
    <View style={styles.row}>
      <TextInput
        value={text}
        onChangeText={(typed) => validateNumberInput(kind, typed) && onChange(typed)}
        accessibilityLabel={label}
        keyboardType={kind === 'price' ? 'decimal-pad' : 'number-pad'}
        autoFocus
        selectTextOnFocus
        allowFontScaling={false}
        style={[styles.number, { width: 4 * fontSize, fontFamily, fontSize }]}
        testID="parameter"
      />
      {!!unit && <Typography variant="title_lg">{unit}</Typography>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 48 },
  number: {
    paddingVertical: 8,
    borderBottomWidth: 2,
    borderColor: colors.veniceBlu,
    color: colors.mineShaft,
    textAlign: 'center',
    outlineWidth: 0,
  },
});
