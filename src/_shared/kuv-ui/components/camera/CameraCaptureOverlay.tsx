/*
 * Draws the button bar under a camera preview and reports each press to analytics before passing
 * it on. It holds no picture state of its own: `pictureLoaded`, set by the parent, decides whether
 * the bar offers gallery, shutter and flash, or retake and use. The handlers all come from the one
 * `press` helper, so a callback that the parent leaves out still gives a logged press that does
 * nothing more.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { logMixPanelEvent } from '@/app/frame/analytics/logMixPanelEvent';
import { Gallery } from '@/generated/icons/signs';
import type { IconProps } from '@/media/icons/model/IconData';
import { ButtonCircle } from '../round-buttons/ButtonCircle';
import { ButtonCircleIcon } from '../round-buttons/ButtonCircleIcon';
import { CheckMark } from '../scan/CheckMark';
import { featureOf, type CameraOrigin } from './model/featureOf';
import { useHasCamera } from './useHasCamera';

interface CameraCaptureOverlayProps extends ViewProps, CameraOrigin {
  capturePhoto: () => void;
  /** A picture has been taken, and can be accepted or taken again. */
  pictureLoaded?: boolean;
  onCancelPhoto?: () => void;
  onClickGallery?: () => void;
  onClickFlash?: () => void;
  /** The icon of the current flash mode. */
  SvgElement?: ComponentType<IconProps>;
  onConfirmPicture?: () => void;
  /**
   * Hides the gallery button only; its side column stays, so the shutter doesn't move.
   */
  disableGalleryIcon?: boolean;
  /**
   * Sent along with the analytics event; it has no effect on what is drawn.
   */
  loadCapacity?: number;
  iconColor?: string;
}

/**
 * Shared by the gallery and flash icons: a drawing area of 40 units shown at 32 points, so at 0.8
 * of its size.
 */
const iconSize = { width: 32, height: 32, viewBox: '0 0 40 40' };

/** The buttons of a camera: gallery, shutter and flash; then those to take the picture again or to use it. */
export function CameraCaptureOverlay(props: CameraCaptureOverlayProps) {
  const { pictureLoaded, SvgElement, disableGalleryIcon, loadCapacity, iconColor = colors.mineShaft, style } = props;
  const { capturePhoto, onCancelPhoto, onClickGallery, onClickFlash, onConfirmPicture, testID } = props;

  // Used for the flash button only, which stays hidden while this is undefined or false. Gallery
  // and shutter don't depend on it, so a picture can still be chosen without a camera.
  const [hasCamera] = useHasCamera();

  // Called during render, and returns the real handler. `featureOf(props)` runs at the press, with
  // the props of the render that made the handler.
  const press = (ctaType: string, action?: () => void) => () => {
    logMixPanelEvent('cta_interaction', { ctaType, wowFeature: featureOf(props), loadCapacity });
    action?.();
  };

  // Both side columns are rendered even when empty, since their equal width keeps the middle
  // button centred. The keys "use" and "take" make React replace the middle button when
  // `pictureLoaded` changes, rather than carry one button's state over to the other.
  return (
    <View testID={testID} style={[styles.bar, style]}>
      <View style={styles.side}>
        {pictureLoaded && (
          <ButtonCircleIcon
            iconName="single-arrow-anticlockwise"
            color={iconColor}
            accessibilityLabel={translate('KUV_UI.CAMERA.RETAKE')}
            onPress={press('retake_picture', onCancelPhoto)}
          />
        )}
        {!pictureLoaded && !disableGalleryIcon && (
          <ButtonCircleIcon
            svg={<Gallery {...iconSize} color={iconColor} />}
            accessibilityLabel={translate('KUV_UI.CAMERA.GALLERY')}
            onPress={press('open_gallery', onClickGallery)}
          />
        )}
      </View>
      {pictureLoaded ? (
        <ButtonCircle
          key="use"
          accessibilityLabel={translate('KUV_UI.CAMERA.USE')}
          onPress={press('use_picture', onConfirmPicture)}
          style={[styles.shutter, styles.confirm]}
        >
          <CheckMark color={colors.solidWhite} />
        </ButtonCircle>
      ) : (
        <ButtonCircle
          key="take"
          accessibilityLabel={translate('KUV_UI.CAMERA.TAKE')}
          onPress={press('take_picture', capturePhoto)}
          style={styles.shutter}
        >
          <View style={styles.shutterRing} />
        </ButtonCircle>
      )}
      <View style={styles.side}>
        {!pictureLoaded && SvgElement && hasCamera && (
          <ButtonCircleIcon
            svg={<SvgElement {...iconSize} color={iconColor} />}
            accessibilityLabel={translate('KUV_UI.CAMERA.FLASH')}
            onPress={press('change_flash', onClickFlash)}
          />
        )}
      </View>
      {pictureLoaded && <Shield />}
    </View>
  );
}

/**
 * The ring inside is 12 smaller, so 60, which leaves 6 on each side when it is centred. Its radius
 * of 72 is more than half of 60, so it is drawn as a full circle.
 */
const SHUTTER = 72;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: '100%',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  side: { width: 44, minHeight: 44 },
  shutter: { width: SHUTTER, height: SHUTTER },
  shutterRing: {
    width: SHUTTER - 12,
    height: SHUTTER - 12,
    borderWidth: 3,
    borderColor: colors.veniceBlu,
    borderRadius: SHUTTER,
  },
  confirm: { backgroundColor: colors.veniceBlu },
});
