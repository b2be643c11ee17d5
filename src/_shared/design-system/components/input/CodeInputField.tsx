import { useId, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { FieldMessage } from './FieldMessage';

interface CodeInputFieldProps {
  /** What the code is for. Shown above the boxes and read by screen readers. */
  label: string;
  value: string;
  onChange: (code: string) => void;
  /** Called once the last character is there. */
  onComplete?: (code: string) => void;
  length?: number;
  size?: 'big' | 'small';
  errorMessage?: string;
  isDisabled?: boolean;
  autoFocus?: boolean;
}

/**
 * A code of single characters. The boxes are only visual: one transparent input lies over them, so that pasting,
 * deleting and the system's one-time-code suggestions work as in any field.
 */
export function CodeInputField({
  label,
  value,
  onChange,
  onComplete,
  length = 6,
  size = 'big',
  errorMessage,
  isDisabled = false,
  autoFocus,
}: CodeInputFieldProps) {
  const { colors, borders } = useDesignSystem().semanticTkn;
  const { codeInputField } = useDesignSystem().componentTkn;
  const [hasFocus, setHasFocus] = useState(false);
  const messageId = useId();
  const width = codeInputField[`kuv_comp_codeInputField_singleInput_${size}_minWidth`];

  const change = (text: string) => {
    const typed = text.replace(/\s/g, '');
    // A refused code stays in sight until the next one is typed or pasted after it.
    const followsRefused = !!errorMessage && value.length === length && typed.startsWith(value) && typed !== value;
    const code = typed.slice(followsRefused ? length : 0).slice(0, length);
    if (code === value) return;
    onChange(code);
    if (code.length === length) onComplete?.(code);
  };

  const strokeOf = (index: number) => {
    if (errorMessage) return colors.kuv_sem_color_state_error;
    const isNext = hasFocus && index === Math.min(value.length, length - 1);
    return isNext ? colors.kuv_sem_color_indicator_primary : colors.kuv_sem_color_stroke_outline_primary;
  };

  return (
    <View style={{ gap: codeInputField.kuv_comp_codeInputField_inputGap }}>
      <View aria-hidden>
        <Remark>{label}</Remark>
      </View>
      <View style={[styles.row, { gap: codeInputField.kuv_comp_codeInputField_inputGap }]}>
        {Array.from({ length }, (_, index) => (
          <View
            key={index}
            aria-hidden
            style={[
              styles.box,
              {
                maxWidth: width * 1.25,
                minHeight: width * 1.25,
                borderColor: strokeOf(index),
                borderWidth: borders.kuv_sem_border_weight_1,
                borderRadius: codeInputField[`kuv_comp_codeInputField_singleInput_${size}_cornerRadius`],
                backgroundColor: isDisabled
                  ? colors.kuv_sem_color_state_disabledContainer
                  : colors.kuv_sem_color_surface_containerLow,
              },
            ]}
          >
            <Typography variant={size === 'big' ? 'title_md' : 'title_xs'}>{value[index]}</Typography>
          </View>
        ))}
        <TextInput
          value={value}
          onChangeText={change}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          readOnly={isDisabled}
          autoFocus={autoFocus}
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          inputMode="numeric"
          accessibilityLabel={label}
          accessibilityHint={errorMessage}
          aria-describedby={errorMessage && messageId}
          aria-invalid={!!errorMessage}
          // A refused code is typed anew.
          selectTextOnFocus={!!errorMessage}
          // As in a `TextField`: Android only asks for a code if the focused field is laid out anew.
          style={[styles.input, { paddingRight: hasFocus ? 1 : 0 }]}
        />
      </View>
      <FieldMessage id={messageId} error={errorMessage} />
    </View>
  );
}

CodeInputField.displayName = 'Inputs.CodeInputField';

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center' },
  // An iPhone gives a fully transparent field neither touches nor a screen reader's focus.
  input: { ...StyleSheet.absoluteFill, opacity: Platform.OS === 'web' ? 0 : 0.02 },
});
