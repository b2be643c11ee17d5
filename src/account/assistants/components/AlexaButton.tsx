/*
 * Draws a button in Alexa's own colours, with the look picked by kind from the shared styles.
 * Loading and disabled both block presses but look different: loading swaps the label for a
 * spinner, disabled fades the button.
 */
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { alexaButtons, alexaPalette } from '../model/alexaStyles';

/**
 * The satisfies clause ties this to alexaButtons: a kind added there without a text colour here
 * fails to compile.
 */
const textColors = {
  // White would be too faint on Alexa's blue.
  primaryButton: colors.blackGrey,
  dangerButton: alexaPalette.white,
  dangerGhostButton: alexaPalette.error,
} as const satisfies Record<keyof typeof alexaButtons, string>;

interface AlexaButtonProps {
  kind: keyof typeof alexaButtons;
  label: string;
  onPress: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
}

/**
 * While loading, the accessibility label stays although the visible text is gone, so a screen
 * reader still announces the button by name. Opacity drops to 0.4 for isDisabled alone.
 */
export function AlexaButton({ kind, label, onPress, isLoading = false, isDisabled = false }: AlexaButtonProps) {
  const color = textColors[kind];
  return (
    <CustomPressable
      accessibilityLabel={label}
      accessibilityState={{ busy: isLoading }}
      isDisabled={isLoading || isDisabled}
      onPress={onPress}
      style={[alexaButtons[kind], { minHeight: 52, paddingHorizontal: 16, opacity: isDisabled ? 0.4 : 1 }]}
    >
      {isLoading ? (
        <Spinner color={color} />
      ) : (
        <Typography variant="button_default" color={color}>
          {label}
        </Typography>
      )}
    </CustomPressable>
  );
}
