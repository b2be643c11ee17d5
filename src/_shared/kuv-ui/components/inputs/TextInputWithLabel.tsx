/*
 * Draws a text field with a label, counter, icon, accessory and error message, and works both
 * controlled and uncontrolled. Typed text is mirrored in state so that the counter and the label
 * can follow it. Text and focus together decide where the label rests, and the error text drives
 * the colours, the accessibility state and the message below. For selected values plain text
 * replaces the native field, and the focus handling then has nothing to act on.
 */
import { useId, useRef, useState, type ComponentRef } from 'react';
import { TextInput, View } from 'react-native';
import { FieldMessage } from '@/_shared/design-system/components/input/FieldMessage';
import { FieldOutline } from '@/_shared/design-system/components/input/FieldOutline';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import { TypedText } from '../visuals/TypedText';
import { InputLabel } from './InputLabel';
import { inputErrorText } from './model/inputErrorText';
import type { TextInputWithLabelProps } from './TextInputWithLabelProps';
import { TextInputWithLabelStyle as styles } from './TextInputWithLabelStyle';

/** A filled text field with its label and error text. Unknown props are passed to the native field. */
export function TextInputWithLabel(props: TextInputWithLabelProps) {
  // `props` is also spread whole onto the native field. What is set before that spread, such as
  // the accessibility label, can be overridden by the caller. What comes after it, such as
  // `readOnly` and the handlers, can't.
  const {
    label,
    withAnimatedLabel = false,
    labelEverPresent = false,
    disabled = false,
    maxLength,
    placeholder,
  } = props;
  const { iconName, SvgElement, renderRightAccessory, bottomContainer } = props;
  const [typed, setTyped] = useState(props.defaultValue ?? '');
  const [hasFocus, setHasFocus] = useState(false);
  const isRightToLeft = useIsRightToLeft();
  // A given `value` wins over the typed text, so the counter shows what the owner holds even if it
  // rejects a change.
  const text = props.value ?? typed;
  // An empty animated field rests its label in the place of the text, and its placeholder is held
  // back so that the two don't overlap. On focus the label moves up and the placeholder appears. A
  // default value of "3" keeps the label up from the start.
  const isResting = withAnimatedLabel && !labelEverPresent && !hasFocus && text === '';
  const error = inputErrorText(props);
  // Links the field to its message for screen readers, and is referenced just while there is an
  // error.
  const messageId = useId();
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  // Later entries win, so the caller's `textStyle` can replace even the grey of a disabled field.
  const textStyle = [
    styles.nameInput,
    isRightToLeft && styles.nameInputRtl,
    disabled && { color: colors.doveGrey },
    props.textStyle,
  ];
  return (
    <View>
      <View
        // A tap anywhere focuses the field.
        onStartShouldSetResponder={({ target }) => !disabled && (target as unknown) !== field.current}
        onResponderRelease={() => field.current?.focus()}
        style={[
          styles.inputContainer,
          hasFocus && styles.inputFocused,
          !!error && styles.inputError,
          props.containerStyle,
        ]}
      >
        {!!label && (
          <InputLabel
            label={label}
            isResting={isResting}
            isMandatory={props.isMandatory}
            mandatoryStyle={props.mandatoryStyle}
            numberOfLines={props.labelNumberOfLines}
            style={[
              disabled ? styles.inputLabelDisabled : styles.inputLabel,
              withAnimatedLabel && [styles.animatedLabelFocused, hasFocus && props.animatedLabelFocusedStyle],
              props.labelStyle,
            ]}
          />
        )}
        {props.useTextForSelectValue ? (
          <TypedText numberOfLines={props.selectInputNumberOfLines} style={textStyle}>
            {text || placeholder}
          </TypedText>
        ) : (
          <TextInput
            accessibilityLabel={label}
            accessibilityHint={error}
            placeholderTextColor={colors.doveGrey}
            selectionColor={colors.veniceBlu}
            maxFontSizeMultiplier={2}
            {...props}
            ref={(node) => {
              // The component needs the node for focusing and blurring, and the caller may want it
              // too. Since this ref replaces the one from the spread, the node is passed on to
              // either kind of ref.
              field.current = node;
              // The callback's result is returned so that a cleanup function reaches React.
              if (typeof props.ref === 'function') return props.ref(node);
              if (props.ref) props.ref.current = node;
              return undefined;
            }}
            placeholder={isResting ? undefined : placeholder}
            readOnly={disabled}
            aria-describedby={error && messageId}
            aria-invalid={!!error}
            onChangeText={(next) => {
              // The mirror is updated in controlled use too, where `value` hides it.
              setTyped(next);
              props.onChangeText?.(next);
            }}
            onFocus={(event) => {
              setHasFocus(true);
              props.onFocus?.(event);
              // The caller's `onFocus` has already run by now. This blur goes through the handler
              // below, so `onBlur` and `onBlurFn` are called as well.
              if (props.blurOnFocus) field.current?.blur();
            }}
            onBlur={(event) => {
              setHasFocus(false);
              props.onBlur?.(event);
              props.onBlurFn?.();
            }}
            style={textStyle}
          />
        )}
        {props.showInputCounter && (
          <TypedText style={styles.inputCounter}>
            {maxLength === undefined ? text.length : `${text.length}/${maxLength}`}
          </TypedText>
        )}
        {!!(iconName || SvgElement) && (
          <View style={[styles.inputIcon, hasFocus && styles.inputIconFocused]}>
            <IconSvgChar iconName={iconName} SvgElement={SvgElement} color={props.iconColor} />
          </View>
        )}
        {renderRightAccessory && (
          <View style={[styles.absCenter, styles.rightAccessory, props.rightAccessoryStyle]}>
            {renderRightAccessory()}
          </View>
        )}
        <FieldOutline isActive={hasFocus} hasError={!!error} style={styles.outline} />
      </View>
      <FieldMessage id={messageId} error={error} style={styles.error}>
        {!!error && <TypedText style={styles.errorText}>{error}</TypedText>}
      </FieldMessage>
      {bottomContainer}
    </View>
  );
}
