import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccessibilityIDs } from '@/account/model/accessibilityIds';
import { translate } from '@/app/core/translate';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { TextField, type TextFieldProps } from './TextField';

type PasswordFieldProps = Omit<TextFieldProps, 'secureTextEntry' | 'trailing'>;

/** A field whose text is hidden until the person chooses to see it. */
export function PasswordField(props: PasswordFieldProps) {
  const [isShown, setIsShown] = useState(false);
  const { colors } = useDesignSystem().semanticTkn;

  return (
    <TextField
      autoCapitalize="none"
      autoComplete="current-password"
      autoCorrect={false}
      // An iPhone's usual keyboard changes quotes and dashes while the text is shown.
      keyboardType="ascii-capable"
      textContentType="password"
      {...props}
      secureTextEntry={!isShown}
      trailing={
        <View style={styles.eye}>
          <IconButton
            iconMonochromeName="icon.cross.visibility-check"
            accessibilityLabel={translate(
              isShown ? 'DS.ACCESSIBILITY.HIDE_PASSWORD' : 'DS.ACCESSIBILITY.SHOW_PASSWORD',
            )}
            isDisabled={props.isDisabled}
            onPress={() => setIsShown(!isShown)}
            testID={AccessibilityIDs.Eye}
          />
          {/* The stroke through the eye while the text is hidden. */}
          {!isShown && <View style={[styles.stroke, { backgroundColor: colors.kuv_sem_color_accent_primary }]} />}
        </View>
      }
    />
  );
}

PasswordField.displayName = 'Inputs.PasswordField';

const styles = StyleSheet.create({
  eye: { paddingHorizontal: 4 },
  stroke: {
    position: 'absolute',
    top: 21,
    left: 15,
    width: 22,
    height: 2,
    borderRadius: 1,
    transform: [{ rotate: '45deg' }],
    pointerEvents: 'none',
  },
});
