/*
 * Draws a framed square with the latest picture, or with a library icon as long as there is none,
 * and leads to the gallery when pressed.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { PhotoLibrary } from '@/generated/icons/dishes';

interface Props {
  /**
   * A missing address and an empty one both give the icon.
   */
  lastPictureUri?: string;
  /** Rotates the screen back to portrait, for the gallery. */
  handleIsPortrait?: () => void;
}

/** Opens the gallery of the pictures that were taken with this camera. */
export function LastPictureThumbnail({ lastPictureUri = '', handleIsPortrait }: Props) {
  // The request to rotate goes out before the navigation, but nothing waits for it to finish.
  // `from` tells the gallery which screen opened it.
  function openGallery() {
    handleIsPortrait?.();
    NavigationService.navigate(Screen.AppGallery, { from: Screen.IntegratedWebcam });
  }
  return (
    <CustomPressable
      accessibilityLabel={translate('BLOCKS.WEBCAM.GALLERY')}
      onPress={openGallery}
      style={styles.square}
      testID="last-picture"
    >
      {lastPictureUri ? (
        <Picture source={{ uri: lastPictureUri }} />
      ) : (
        <PhotoLibrary width={28} height={28} fill={colors.solidWhite} />
      )}
    </CustomPressable>
  );
}

/**
 * `marginStart` follows the reading direction, so the gap changes sides in right-to-left
 * languages.
 */
const styles = StyleSheet.create({
  square: {
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    marginStart: 16,
    borderWidth: 2,
    borderColor: colors.solidWhite,
    backgroundColor: colors.grayNormal,
  },
});
