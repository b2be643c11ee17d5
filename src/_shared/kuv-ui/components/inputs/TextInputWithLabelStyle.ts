/*
 * Holds the looks of a text field with a label in its plain, focused, disabled and error states.
 * The entries for a state carry little more than what differs, so they work when laid over the
 * base entry in a style array, where the later one wins: `inputFocused` and `inputError` each
 * replace just the colour of the bottom border.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';

/**
 * Spread at the start of an entry, so that the keys after it add to it or replace it.
 */
const small = { fontFamily: families.regular, fontSize: sizes.small };

/**
 * The -2 in `outline` matches the `borderBottomWidth` of 2, so the two change together. `end` and
 * `marginEnd` switch sides by themselves in right-to-left layouts, whereas `textAlign: 'right'` is
 * a fixed side and therefore has an entry of its own, `nameInputRtl`.
 */
export const TextInputWithLabelStyle = StyleSheet.create({
  inputContainer: {
    marginTop: 16,
    padding: 16,
    borderBottomWidth: 2,
    borderBottomColor: colors.alto,
    borderRadius: 4,
    backgroundColor: colors.springWood,
  },
  // It takes in the line at the foot of the field.
  outline: { bottom: -2, borderRadius: 4 },
  inputFocused: { borderBottomColor: colors.veniceBlu },
  inputError: { borderBottomColor: colors.red },
  inputLabel: { ...small, lineHeight: sizes.littleMedium, color: colors.mineShaft },
  inputLabelDisabled: { ...small, color: colors.doveGrey },
  inputLabelFocused: { fontSize: 24 },
  animatedLabelFocused: { fontSize: 16, lineHeight: sizes.medLarge, textAlignVertical: 'center' },
  labelContainer: { flexDirection: 'row' },
  redText: { color: colors.cherryRed },
  inputCounter: { ...small, position: 'absolute', top: 4, end: 10, color: colors.mineShaft },
  inputIcon: { position: 'absolute', top: -11, end: 0 },
  inputIconFocused: { top: 0 },
  nameInput: {
    padding: 0,
    outlineWidth: 0,
    fontFamily: families.regular,
    fontSize: sizes.smallish,
    color: colors.mineShaft,
  },
  nameInputRtl: { textAlign: 'right' },
  error: { marginTop: 14 },
  errorText: { fontFamily: families.bold, fontSize: sizes.small, letterSpacing: 0, color: colors.red },
  errorTextRegular: { ...small, lineHeight: 20, letterSpacing: 0, color: colors.red2 },
  textError: { color: colors.red },
  rightAccessory: { marginEnd: 15 },
  absCenter: { position: 'absolute', top: 0, end: 0, bottom: 0, zIndex: 10, justifyContent: 'center' },
});
