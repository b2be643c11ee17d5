/*
 * Draws an outlined button with an icon and an optional text beside it, whose container and text
 * can be restyled by the caller.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn } from '@/_shared/kuv-ui/components/text-buttons/Btn';

interface IconTextButtonProps {
  icon: AnyIcon;
  /**
   * If it's empty, only the icon is drawn. The `!!` keeps the empty string itself from being
   * rendered.
   */
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
  /**
   * Comes after the base style, so its values win.
   */
  customButtonContainer?: StyleProp<ViewStyle>;
  customButtonText?: StyleProp<TextStyle>;
}

export const IconTextButton = ({ icon, text, onPress, isDisabled, ...custom }: IconTextButtonProps) => (
  <Btn onPress={onPress} disabled={isDisabled} style={[styles.button, custom.customButtonContainer]}>
    <IconMonochrome name={icon} color={colors.veniceBlu} />
    {!!text && (
      <Typography variant="body_md_bold" numberOfLines={1} style={custom.customButtonText}>
        {text}
      </Typography>
    )}
  </Btn>
);

/**
 * The width lets two buttons share a row: in a row of 300 they take 135 each, which leaves 30 for
 * the gap.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '45%',
    height: 52,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 12,
    backgroundColor: colors.solidWhite,
  },
});
