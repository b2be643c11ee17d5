import { use, useId, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { HasKeyboardContext } from '../overlay/windows';
import { Typography } from '../Typography';
import { useFont } from '../useFont';
import { FieldMessage } from './FieldMessage';
import { FieldOutline } from './FieldOutline';

type FieldState = 'enabled' | 'typing' | 'error';

/** Hints for the system's keyboard and password manager. */
type KeyboardProps = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'selectTextOnFocus'
  | 'testID'
  | 'textContentType'
>;

export interface TextFieldProps extends KeyboardProps {
  label: string;
  /** Makes it a controlled field; otherwise it starts with `defaultText` and holds the text itself. */
  value?: string;
  defaultText?: string;
  /** Set it to "error" while the text is invalid. */
  initialState?: FieldState;
  /** Shown below the field, which is then in the error state. */
  errorMessage?: string;
  helperText?: string;
  isDisabled?: boolean;
  onChange?: (text: string) => void;
  onBlurAction?: () => void;
  /** Content at the end of the field, such as a button. */
  trailing?: ReactNode;
  ref?: Ref<ComponentRef<typeof TextInput>>;
}

export function TextField({
  label,
  value,
  defaultText,
  initialState = 'enabled',
  errorMessage,
  helperText,
  isDisabled = false,
  onChange,
  onBlurAction,
  trailing,
  ref,
  autoFocus = false,
  ...keyboard
}: TextFieldProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const { textField } = useDesignSystem().componentTkn;
  const font = useFont({ variant: 'body_md_regular' });
  const labelFont = useFont({ variant: 'body_xs_regular' });
  const [hasFocus, setHasFocus] = useState(false);
  const takesFocus = use(HasKeyboardContext) && autoFocus;
  const messageId = useId();

  const hasError = initialState === 'error' || !!errorMessage;
  const isActive = hasFocus || initialState === 'typing';
  const errorColor = colors.kuv_sem_color_state_error;
  const message = errorMessage || helperText;
  const innerX = textField.kuv_comp_textField_textContainer_innerX;
  const innerY = textField.kuv_comp_textField_textContainer_innerY;

  return (
    <View style={{ gap: textField.kuv_comp_textField_gap, minWidth: textField.kuv_comp_textField_minWidth }}>
      <View
        style={[
          styles.field,
          {
            minHeight: textField.kuv_comp_textField_minHeight,
            borderRadius: textField.kuv_comp_textField_cornerRadius,
            backgroundColor: isDisabled
              ? colors.kuv_sem_color_state_disabledContainer
              : colors.kuv_sem_color_surface_containerLow,
          },
        ]}
      >
        {/* The input fills the whole field, below the label: a tap anywhere focuses it. */}
        <TextInput
          // Phones heed `autoFocus` only as a field appears.
          key={String(takesFocus)}
          autoFocus={takesFocus}
          // An iPhone corrects the last word as the field is left, also a name, and what `onSubmitEditing` has cleared.
          autoCorrect={Platform.OS === 'ios' && !keyboard.multiline ? false : undefined}
          // A number is typed anew.
          selectTextOnFocus={keyboard.keyboardType === 'number-pad' || keyboard.keyboardType === 'decimal-pad'}
          {...keyboard}
          ref={ref}
          value={value}
          defaultValue={defaultText}
          onChangeText={onChange}
          onFocus={() => setHasFocus(true)}
          onBlur={() => {
            setHasFocus(false);
            onBlurAction?.();
          }}
          readOnly={isDisabled}
          allowFontScaling={false}
          accessibilityLabel={label}
          accessibilityHint={message}
          aria-describedby={message && messageId}
          aria-disabled={isDisabled}
          aria-invalid={hasError}
          placeholderTextColor={colors.kuv_sem_color_state_onDisabledContainer}
          selectionColor={colors.kuv_sem_color_indicator_primary}
          style={[
            styles.input,
            {
              fontFamily: font.fontFamily,
              fontSize: font.fontSize,
              color: isDisabled
                ? colors.kuv_sem_color_state_onDisabledContainer
                : colors.kuv_sem_color_onSurface_primary,
              paddingLeft: innerX,
              // Android asks the password manager when a focused field is laid out, so something has to change.
              paddingRight: innerX + (hasFocus && keyboard.autoComplete ? 1 : 0),
              paddingTop: innerY + labelFont.lineHeight,
              paddingBottom: innerY,
            },
          ]}
        />
        <View style={[styles.label, { top: innerY, left: innerX, right: innerX }]} aria-hidden>
          <Typography
            variant="body_xs_regular"
            numberOfLines={1}
            color={hasError ? errorColor : colors.kuv_sem_color_onSurface_secondary}
          >
            {label}
          </Typography>
        </View>
        {trailing}
        <FieldOutline isActive={isActive} hasError={hasError} />
      </View>
      <FieldMessage id={messageId} error={errorMessage} style={{ paddingHorizontal: innerX }}>
        {!!message && (
          <Typography
            variant="body_xs_regular"
            color={hasError ? errorColor : colors.kuv_sem_color_onSurface_secondary}
          >
            {message}
          </Typography>
        )}
      </FieldMessage>
    </View>
  );
}

TextField.displayName = 'Inputs.TextField';

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', outlineWidth: 0 },
  label: { position: 'absolute', pointerEvents: 'none' },
});
