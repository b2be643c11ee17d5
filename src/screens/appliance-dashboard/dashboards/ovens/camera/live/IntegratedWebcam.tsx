/*
 * Shows the live picture of the oven's camera above a footer with the last photo, the shutter
 * button and the switch for automatic copies. One hook delivers the picture or the reason why
 * there is none, and a second takes photos of the picture on screen. The doneness and the copy
 * setting come from the store, and pressing the switch writes the opposite setting back.
 */
import { LastPictureThumbnail } from '@/_shared/blocks/webcam/LastPictureThumbnail';
import { WebcamButton } from '@/_shared/blocks/webcam/WebcamButton';
import { WebcamPage } from '@/_shared/blocks/webcam/WebcamPage';
import { WebcamTrouble } from '@/_shared/blocks/webcam/WebcamTrouble';
import { Box } from '@/_shared/design-system/components/Box';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { Download } from '@/generated/icons/kit';
import { useShownAddress } from '../gallery/useShownAddress';
import { useTolvitastePopups } from '../recognition/useTolvitastePopups';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { useLivePicture } from './useLivePicture';
import { usePhotoTaking } from './usePhotoTaking';

const { actions, selectors } = ovenCameraSlice;

/**
 * The doneness is a fraction, so 0.456 is shown as 46 percent. Only undefined counts as unknown; 0
 * gives a caption with 0 percent.
 */
const captionOf = (doneness: number | undefined) =>
  doneness === undefined
    ? translate('OV.WEBCAM.LIVE')
    : translate('OV.WEBCAM.LIVE_DONENESS', { percent: Math.round(doneness * 100) });

/** Live pictures from the inside of the oven. Outdated pictures aren't shown. */
export function IntegratedWebcam() {
  const dispatch = useAppDispatch();
  const { picture, trouble, retry } = useLivePicture();
  // Undefined without a picture. This removes the caption, gives the shutter button a reason to be
  // disabled and, if there is no trouble, shows the spinner.
  const currentCewImage = picture?.url;
  const { lastPhoto, handleSavedImage } = usePhotoTaking(currentCewImage);
  // The last photo may be a local file, so its path is resolved as in the gallery, and the
  // thumbnail has no address until that is done.
  const thumbnail = useShownAddress(lastPhoto);
  const doneness = useAppSelector(selectors.getDoneness);
  const isCopying = useAppSelector(selectors.getIsAutomaticSaveInGallery);
  const popups = useTolvitastePopups();

  // Both outer boxes are 96 wide, so they take up equal space on either side of the shutter
  // button.
  const footer = (
    <>
      <Box width={96}>
        <LastPictureThumbnail lastPictureUri={thumbnail} />
      </Box>
      <WebcamButton
        label={translate('OV.WEBCAM.TAKE_PHOTO')}
        icon={GlyphMap.camera}
        disabledReason={currentCewImage ? undefined : translate('OV.WEBCAM.NO_PICTURE_YET')}
        onPress={() => handleSavedImage(false)}
        testID="take-photo"
      />
      <Box width={96}>
        <WebcamButton
          label={translate(isCopying ? 'OV.WEBCAM.COPY_ON' : 'OV.WEBCAM.COPY_OFF')}
          icon={isCopying ? GlyphMap.checkmark : Download}
          onPress={() => dispatch(actions.setAutomaticSaveInGallery(!isCopying))}
        />
      </Box>
    </>
  );

  // The conditions exclude each other, so at most one of the spinner and the two notices appears.
  // SILENT is the only trouble with a retry. Any other value becomes part of a text key, so a new
  // kind of trouble also needs a text under that name.
  return (
    <WebcamPage
      title={translate('OVEN_MENU.CAMERA')}
      uri={currentCewImage}
      caption={currentCewImage && captionOf(doneness)}
      footer={footer}
    >
      {!currentCewImage && !trouble && <Spinner size={32} color={colors.solidWhite} />}
      {trouble === 'SILENT' && <WebcamTrouble text={translate('OV.WEBCAM.SILENT')} onRetry={retry} />}
      {trouble && trouble !== 'SILENT' && (
        <WebcamTrouble text={translate(`OV.WEBCAM.${trouble}`)} illustrationName="WIFI_UNAVAILABLE" />
      )}
      {popups}
    </WebcamPage>
  );
}
