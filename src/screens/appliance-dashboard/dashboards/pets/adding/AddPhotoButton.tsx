/*
 * Draws a camera icon with an upper-case text on a disc that scales with the window. The reason
 * alone decides whether the button is disabled, so the two can't contradict each other.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconCircleButton } from '@/_shared/kuv-ui/components/round-buttons/IconCircleButton';

interface AddPhotoButtonProps {
  text: string;
  /** Set while the button can't be used. */
  disabledReason?: string;
  onPress: () => void;
}

/** A round button for taking a photo. */
export function AddPhotoButton({ text, disabledReason, onPress }: AddPhotoButtonProps) {
  // A window 375 wide gives a disc of 120. From 480 on the disc stays at 153.6, and half the size
  // as radius keeps it round.
  const size = 0.32 * Math.min(useWindowDimensions().width, 480);
  return (
    <IconCircleButton
      noShadow
      iconName="camera"
      text={text.toUpperCase()}
      disabled={!!disabledReason}
      disabledReason={disabledReason}
      onPress={onPress}
      testID="add-photo"
      style={{ fontSize: 36, color: colors.veniceBlu }}
      textStyle={styles.text}
      wrapStyle={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: colors.veniceBlu, fontWeight: 'bold' },
  disc: { overflow: 'hidden', backgroundColor: colors.jaggedIce },
});
