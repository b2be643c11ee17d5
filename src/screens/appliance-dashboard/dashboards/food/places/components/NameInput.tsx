/*
 * Renders a controlled text field in a bold or regular font, followed by a count of the characters
 * used if the caller asks for it.
 */
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { POSITION_NAME_LENGTH } from '../model/positionNames';

interface NameInputProps extends TextInputProps {
  /**
   * Required here although optional in TextInputProps, because the counter reads its length.
   */
  value: string;
  isBold: boolean;
  isCounted: boolean;
}

/** The text field for a position's name. It keeps focus on submit, so that a rejected name can be corrected. */
export function NameInput({ isBold, isCounted, style, ...input }: NameInputProps) {
  // The caller's props are spread first, so the fixed ones below win over them. Style works the
  // other way round: the caller's comes last, so a fontSize of 20 replaces the one from this font.
  const { fontFamily, fontSize } = useFont({ variant: isBold ? 'body_md_bold' : 'body_md_regular' });
  return (
    <>
      <TextInput
        {...input}
        accessibilityLabel={input.placeholder}
        maxLength={POSITION_NAME_LENGTH}
        allowFontScaling={false}
        autoCorrect={Platform.OS === 'ios' ? false : undefined}
        returnKeyType="done"
        blurOnSubmit={false}
        style={[styles.input, { fontFamily, fontSize }, style]}
      />
      {isCounted && (
        <Typography variant="body_sm_regular" color={colors.doveGrey}>
          {`${input.value.length}/${POSITION_NAME_LENGTH}`}
        </Typography>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: 64, padding: 0, color: colors.mineShaft, outlineWidth: 0 },
});
