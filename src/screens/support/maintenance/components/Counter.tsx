/*
 * A number field whose value belongs to the parent. The step buttons, the text field and the quick
 * choices all report through onChange, and the new number appears once the parent passes it back.
 * The only state kept here is the number last stepped to, which is needed to speak it.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { useSpoken } from '@/app/core/useSpoken';

interface Props {
  header: string;
  label: string;
  /** Nothing while the field is empty. */
  value: number | undefined;
  /**
   * Also sets how many characters can be typed: 250 allows three, and a typed 999 becomes 250.
   */
  max: number;
  quickHeader: string;
  /**
   * Must be distinct, as each is the key of its chip. They are reported as given, without the cap
   * that typed numbers get.
   */
  quickValues: readonly number[];
  onChange: (value: number | undefined) => void;
}

/** A whole number that is stepped, typed or picked. */
export function Counter({ header, label, value, max, quickHeader, quickValues, onChange }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const { fontFamily, fontSize } = useFont({ variant: 'title_lg', fontSize: 40 });
  // An empty field steps from 0: plus gives 1, and minus is disabled.
  const count = value ?? 0;
  // What is typed, the keyboard reads out.
  const [stepped, setStepped] = useState<number>();
  // Spoken only when the parent has taken over the step. If 5 was stepped to and a chip then sets
  // 20, the two differ and nothing is passed on.
  useSpoken(stepped === value ? stepped?.toString() : undefined);

  function type(text: string) {
    // Drops signs, points and letters, so "1.5" becomes 15 and the result is never negative or a
    // fraction.
    const digits = text.replaceAll(/\D/g, '');
    // Otherwise typing the number that was last stepped to would have it spoken as well as read
    // out by the keyboard.
    setStepped(undefined);
    // An emptied field reports undefined; Number('') would give 0 and put a digit back while the
    // user is typing.
    onChange(digits ? Math.min(Number(digits), max) : undefined);
  }

  // One builder for both buttons, with the sign choosing icon, label and limit. As each button is
  // disabled at its own end, a value from 0 to max can't be stepped out of that range.
  const step = (by: 1 | -1) => (
    <Button.Icon
      variant="secondary"
      iconMonochromeName={by > 0 ? 'icon.commmon.plus' : 'icon.commmon.minus'}
      accessibilityLabel={translate(by > 0 ? 'DS.ACCESSIBILITY.INCREASE' : 'DS.ACCESSIBILITY.DECREASE', {
        name: label,
      })}
      isDisabled={by > 0 ? count >= max : count <= 0}
      onPress={() => {
        setStepped(count + by);
        onChange(count + by);
      }}
    />
  );

  return (
    <Box gap={12}>
      <Remark>{header}</Remark>
      <Typography variant="body_sm_bold" textAlign="center">
        {label}
      </Typography>
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap={16}>
        <RepeatedTaps>
          {step(-1)}
          <TextInput
            value={value?.toString() ?? ''}
            onChangeText={type}
            placeholder={NO_VALUE}
            keyboardType="number-pad"
            maxLength={String(max).length}
            selectTextOnFocus
            accessibilityLabel={label}
            allowFontScaling={false}
            style={[
              styles.input,
              {
                width: 3 * fontSize,
                height: 1.6 * fontSize,
                fontFamily,
                fontSize,
                color: colors.kuv_sem_color_onSurface_primary,
                backgroundColor: colors.kuv_sem_color_surface_low,
              },
            ]}
          />
          {step(1)}
        </RepeatedTaps>
      </Box>
      <Remark>{quickHeader}</Remark>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {quickValues.map((quick) => (
          <Chips key={quick} label={String(quick)} isSelected={quick === value} onPress={() => onChange(quick)} />
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  input: { borderRadius: 8, textAlign: 'center' },
});
