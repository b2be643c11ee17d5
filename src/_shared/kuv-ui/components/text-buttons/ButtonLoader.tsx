/*
 * Shows a button whose label gives way to a spinner while `isButtonPressed` is true. The caller
 * owns that flag: a press only calls `onPress`, and the caller then raises and lowers the flag
 * through the props. An effect compares each value of the flag with the one before it and reports
 * the fall from true to false through `onEndLoading`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';
import { Btn } from './Btn';
import { disabledStyles } from './disabledStyles';

interface ButtonLoaderProps {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** The action is in progress. */
  isButtonPressed?: boolean;
  /** Keeps the normal background while disabled. */
  ignoreDisableStyle?: boolean;
  /** Called when `isButtonPressed` changes to false. */
  onEndLoading?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A button that shows a spinner while its action runs, and ignores presses until it's finished. */
export function ButtonLoader(props: ButtonLoaderProps) {
  const { text, onPress, disabled = false, isButtonPressed = false, ignoreDisableStyle = false, onEndLoading } = props;
  // The flag as the last effect run saw it. Starting at false keeps a first render with false from
  // counting as an end.
  const wasPressed = useRef(false);
  // Calls the `onEndLoading` of the latest render, so a new callback needn't be a dependency of
  // the effect.
  const end = useEffectEvent(() => onEndLoading?.());
  useEffect(() => {
    // Must compare before the next line overwrites the ref: for false, true, false it calls `end`
    // once, at the third value.
    if (wasPressed.current && !isButtonPressed) end();
    wasPressed.current = isButtonPressed;
  }, [isButtonPressed]);

  // `disabled` alone decides the grey look, so a loading button ignores presses but keeps its
  // colours.
  return (
    <Btn
      accessibilityLabel={text}
      accessibilityState={{ busy: isButtonPressed }}
      pressedLayer="light"
      onPress={onPress}
      disabled={disabled || isButtonPressed}
      style={[styles.ground, props.style, styles.box, disabled && !ignoreDisableStyle && disabledStyles.box]}
    >
      <View style={styles.content}>
        <View style={{ opacity: isButtonPressed ? 1 : 0 }}>
          <Spinner size={20} color={disabled ? colors.dimGrey : colors.solidWhite} />
        </View>
        {!isButtonPressed && (
          <TypedText
            type="BUTTON_BOLD_UPPERCASE"
            color={disabled ? colors.doveGrey : colors.solidWhite}
            customStyle={[styles.label, props.textStyle]}
          >
            {text}
          </TypedText>
        )}
      </View>
    </Btn>
  );
}

/**
 * The unseen spinner still takes 20 and the gap 6 before the label, which the label's end margin
 * of 24 nearly balances.
 */
const styles = StyleSheet.create({
  ground: { marginVertical: 0, backgroundColor: colors.veniceBlu },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    maxWidth: '100%',
    marginVertical: 12,
  },
  label: { flexShrink: 1, marginEnd: 24, textAlign: 'center' },
});
