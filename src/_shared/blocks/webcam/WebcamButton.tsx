/*
 * Combines an icon on a white disc with a caption, and derives the whole disabled state from one
 * text. A reason turns off the button, greys its icon and changes the disc, so the look can't
 * differ from the behaviour.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface WebcamButtonProps {
  /**
   * Serves as the visible caption and as the name for screen readers.
   */
  label: string;
  icon: AnyIcon;
  /**
   * Reaches the pressable together with `testID`, through the rest props.
   */
  onPress: () => void;
  /** Disables the button. The text is shown when it's pressed. */
  disabledReason?: string;
  testID?: string;
}

/** A round button with a label below it, for the footer of a `WebcamPage`. */
export function WebcamButton({ label, icon, disabledReason, ...pressable }: WebcamButtonProps) {
  // An empty reason counts as none, so the button stays enabled.
  return (
    <CustomPressable
      {...pressable}
      accessibilityLabel={label}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      style={webcamImageStyles.button}
    >
      <View style={[webcamImageStyles.disc, !!disabledReason && webcamImageStyles.disabled]}>
        <IconMonochrome name={icon} size="sm" color={disabledReason ? colors.grayNormal : colors.mineShaft} />
      </View>
      <Typography variant="body_sm_regular" textAlign="center" color={colors.solidWhite}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

/**
 * The radius of 28 is half of 56, which makes the disc a circle; change them together. `disabled`
 * comes after `disc` in the style list, so its background wins.
 */
const webcamImageStyles = StyleSheet.create({
  button: { alignItems: 'center', gap: 12, minWidth: 72 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: colors.solidWhite,
  },
  disabled: { borderWidth: 1, borderColor: colors.solidWhite, backgroundColor: colors.disabled },
});
