/*
 * Lets the user enter an amount of water by typing or with a slider, and keeps the two in step.
 * The text is held in the displayed unit, while the slider and `onChange` work in millilitres.
 * Typing converts the text and remounts the slider at the new value, whereas sliding only rewrites
 * the text. `initialValue` is read on mount alone, so a parent that wants to reset the field has
 * to give it another key.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { SliderHorizontal } from '@/_shared/design-system/components/sliders/SliderHorizontal';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { numberOf, numberText } from '@/app/core/units';
import { WaterTrackingUnit } from '../../model/hubEnums';
import { getNumberConverted, inUnit } from '../model/quantities';

interface CustomWaterConsumProps {
  /** Millilitres, as is the slider's range. */
  initialValue: number;
  /**
   * Limits the slider only. A typed amount isn't clamped to it, so the parent has to check the
   * limits itself.
   */
  range: { min: number; max: number; step: number };
  /** Called with 0 for an invalid amount. */
  onChange: (millilitres: number) => void;
  unit: WaterTrackingUnit;
  label: string;
  /** The label stands under the number, and the unit beside it. */
  isLabelShown?: boolean;
}

/** An amount of water, typed or slid to. */
export function CustomWaterConsum(props: CustomWaterConsumProps) {
  const { initialValue, range, onChange, unit, label, isLabelShown } = props;
  const { fontFamily, fontSize } = useFont({ variant: 'title_lg', fontSize: 40 });
  const textOf = (millilitres: number) => numberText(inUnit(millilitres, unit), 3);
  const [text, setText] = useState(textOf(initialValue));
  // The slider is uncontrolled, so `count` is its key: it's remounted whenever a number is typed.
  const [typed, setTyped] = useState({ value: initialValue, count: 0 });

  const type = (changed: string) => {
    // A decimal comma is accepted: "1,5" is read as 1.5. Text without a number counts as 0, and so
    // does a negative amount.
    const amount = Math.max(0, numberOf(changed.replace(',', '.')) ?? 0);
    // Rounded, as the conversion can leave fractions of a millilitre.
    const value = Math.round(getNumberConverted(unit, WaterTrackingUnit.MILLILITER, amount));
    // Keeps the text just as it was typed. Formatting the parsed number instead would remove the
    // comma of a half-typed "1,".
    setText(changed);
    // The count goes up even if the value is the same as before, since the slider may have been
    // moved in between.
    setTyped({ value, count: typed.count + 1 });
    onChange(value);
  };
  // Leaves `typed` alone, as a new count would remount the slider while it's being dragged.
  const slide = (value: number) => {
    setText(textOf(value));
    onChange(value);
  };

  return (
    <Box alignItems="center" gap={8}>
      <Box flexDirection="row" alignItems="center" justifyContent="center">
        <TextInput
          value={text}
          onChangeText={type}
          keyboardType="decimal-pad"
          maxLength={5}
          selectTextOnFocus
          accessibilityLabel={label}
          allowFontScaling={false}
          style={[styles.input, { fontFamily, fontSize }]}
        />
        {isLabelShown && (
          <Box position="absolute" left={188}>
            <Typography variant="title_sm">{unit}</Typography>
          </Box>
        )}
      </Box>
      <Typography variant="body_sm_regular" color={colors.dimGrey}>
        {isLabelShown ? label : unit}
      </Typography>
      <SliderHorizontal
        key={typed.count}
        {...range}
        initialValues={[typed.value]}
        onChange={slide}
        accessibilityLabel={label}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  input: {
    width: 180,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 12,
    backgroundColor: colors.solidWhite,
    color: colors.veniceBlu,
    textAlign: 'center',
  },
});
