/*
 * Wraps a native text field in a bordered box with an optional glyph, clear button and up to two
 * labels. The text belongs to the caller or to the native field; the state here is just the focus,
 * which colours the border. Props the component doesn't use itself go on to the native field.
 */
import { useState } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, shadows, sizes } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';

interface InputProps extends TextInputProps {
  /** A glyph before the text. */
  withIcon?: GlyphName | '';
  iconStyle?: StyleProp<TextStyle>;
  noShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows a clear button. `deleteAllAction` has to clear the field. */
  deleteAllButton?: boolean;
  /**
   * Called when the clear button is pressed. The component doesn't change the text itself, so a
   * controlled field needs its value reset here.
   */
  deleteAllAction?: () => void;
  label?: string;
  secondLabel?: string;
  /** The labels stand beside the field, or above it. */
  labelOrientation?: 'horizontal' | 'vertical';
  placeholderColor?: string;
}

/** A line to type in, such as a search. */
export function Input(props: InputProps) {
  // The component's own props are taken out in two steps, so that `input` holds what the native
  // field should get. A new prop of this component has to be taken out here too, or it ends up on
  // the native field.
  const { withIcon, iconStyle, noShadow = false, containerStyle, deleteAllButton, deleteAllAction, ...rest } = props;
  const { label, secondLabel, labelOrientation, placeholderColor = colors.doveGrey, style, ...input } = rest;
  const [hasFocus, setHasFocus] = useState(false);
  // Any other orientation, also none, puts the labels above.
  const isBeside = labelOrientation === 'horizontal';
  const field = (
    <View style={[styles.inputContainer, !noShadow && shadows.medium, hasFocus && styles.focused, containerStyle]}>
      {!!withIcon && <IconChar iconName={withIcon} style={iconStyle} />}
      <TextInput
        accessibilityLabel={label ?? secondLabel ?? input.placeholder}
        maxFontSizeMultiplier={2}
        {...input}
        placeholderTextColor={placeholderColor}
        onFocus={(event) => {
          // The handlers stand after the spread and replace the caller's, so they have to call
          // those themselves. Without that, a caller's `onFocus` or `onBlur` would be lost.
          setHasFocus(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setHasFocus(false);
          input.onBlur?.(event);
        }}
        style={[styles.textInput, withIcon ? styles.afterIcon : undefined, style]}
      />
      {deleteAllButton && (
        <IconChar
          iconName="x-close"
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLEAR')}
          onPress={() => deleteAllAction?.()}
        />
      )}
    </View>
  );
  // Without labels the box is returned bare. With them it gets a wrapper, but `containerStyle`
  // still applies to the box and not to the wrapper.
  if (!label && !secondLabel) return field;
  return (
    <View style={isBeside ? styles.viewHoriz : styles.viewVert}>
      <View style={[styles.labelsWrapper, isBeside ? styles.textHoriz : styles.textVert]}>
        {!!label && <TypedText style={[styles.textLabel, styles.firstLabel]}>{label}</TypedText>}
        {!!secondLabel && <TypedText style={[styles.textLabel, styles.secondLabel]}>{secondLabel}</TypedText>}
      </View>
      {field}
    </View>
  );
}

/**
 * The native field's own outline is off because the box shows the focus. Labels share spare width
 * 3 to 1: of 80 points left over, the first gets 60 and the second 20.
 */
const styles = StyleSheet.create({
  inputContainer: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: colors.mineShaft,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  focused: { borderColor: colors.veniceBlu, outlineColor: colors.veniceBlu, outlineStyle: 'solid', outlineWidth: 1 },
  textInput: {
    outlineWidth: 0,
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 10,
    fontFamily: families.regular,
    fontSize: sizes.medium,
    color: colors.solidBlack,
    backgroundColor: colors.transparent,
    borderRadius: 10,
  },
  afterIcon: { paddingStart: 0 },
  viewHoriz: { flexDirection: 'row', alignItems: 'center' },
  viewVert: { flexDirection: 'column' },
  labelsWrapper: { flexDirection: 'row' },
  textHoriz: { marginEnd: 6 },
  textVert: { width: '100%', marginBottom: 6 },
  textLabel: { color: colors.solidBlack },
  firstLabel: { flexGrow: 3 },
  secondLabel: { flexGrow: 1, textAlign: 'right' },
});
