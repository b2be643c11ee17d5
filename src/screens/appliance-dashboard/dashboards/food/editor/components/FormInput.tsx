/*
 * Draws a text input with its label laid over it and an optional element at the end. The parent
 * owns the text and the focus: it passes `value` and `isFocused` in and hears of changes through
 * the input's own callbacks, so nothing is remembered here. From those two props follow the
 * label's size, its place and the focused style.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { FIELD_HEIGHT, fieldStyles } from './fieldStyles';

/**
 * Input props pass through, but the label for screen readers, font scaling, autocorrection, return
 * key and style are set after the spread, so a caller's values for those have no effect.
 */
interface FormInputProps extends TextInputProps {
  label: string;
  isFocused: boolean;
  trailing?: ReactNode;
}

/** A text field with a floating label. */
export function FormInput({ label, isFocused, trailing, ...input }: FormInputProps) {
  const { fontFamily, fontSize } = useFont({ variant: 'body_md_regular' });
  // An empty field without focus shows the label at body size, like a placeholder. The text "0" is
  // a non-empty string, so it lifts the label too.
  const isFloating = isFocused || !!input.value;
  const height = useTextSize(FIELD_HEIGHT);
  const paddingTop = useTextSize(18);
  return (
    <View style={[fieldStyles.field, { height }, isFocused && fieldStyles.focused]}>
      <View style={fieldStyles.texts}>
        <View style={[styles.label, isFloating && styles.floating]} aria-hidden>
          <Typography
            variant={isFloating ? 'body_xs_regular' : 'body_md_regular'}
            color={colors.doveGrey}
            numberOfLines={1}
          >
            {label}
          </Typography>
        </View>
        <TextInput
          {...input}
          accessibilityLabel={label}
          allowFontScaling={false}
          autoCorrect={Platform.OS === 'ios' ? false : undefined}
          returnKeyType="done"
          style={[styles.input, { fontFamily, fontSize, paddingTop }]}
        />
      </View>
      {trailing && <View style={fieldStyles.end}>{trailing}</View>}
    </View>
  );
}

/**
 * The label is out of the layout and ignores touches, so a tap on it reaches the input that it
 * covers.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', pointerEvents: 'none' },
  floating: { top: 9 },
  input: { flex: 1, padding: 0, color: colors.mineShaft, outlineWidth: 0 },
});
