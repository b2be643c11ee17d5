/*
 * Shows the refrigerator's latest webcam picture with buttons to refresh, save and share it. The
 * picture comes from the store as base64: the page shows it as a data URI, while saving and
 * sharing work on a temporary file written from the same text. Before there is a picture, the page
 * shows a spinner or the reason for its absence with a retry; afterwards a failed refresh only
 * gives a toast.
 */
import { useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { usePictureExport } from '@/_shared/blocks/webcam/usePictureExport';
import { WebcamButton } from '@/_shared/blocks/webcam/WebcamButton';
import { WebcamPage } from '@/_shared/blocks/webcam/WebcamPage';
import { WebcamTrouble } from '@/_shared/blocks/webcam/WebcamTrouble';
import { Box } from '@/_shared/design-system/components/Box';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { momentText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useWhen } from '@/app/core/useWhen';
import { GlyphMap } from '@/generated/icons/glyphs';
import { Download } from '@/generated/icons/kit';
import { RefreshIcon } from '@/generated/icons/named';
import { useNotification } from '@/notifications/useNotification';
import { usePictureCopy } from './usePictureCopy';
import { useWebcamImage } from './useWebcamImage';

/** The latest picture from inside the refrigerator. */
export function WebcamScreen() {
  const { webcamImageData = {}, isLoading, getWebcamImage, refreshWebcamImage } = useWebcamImage();
  // `error` means that the webcam has no picture, as opposed to a request that failed; the two get
  // different texts below.
  const { base64, imageType = 'image/jpeg', lastModified, error: hasNone } = webcamImageData;
  const today = useToday();
  // Undefined until the file has been written, and also if writing fails.
  const path = usePictureCopy(base64);
  const { onSave, onShare } = usePictureExport();
  // Used both for the toast after a refresh and in place of a missing picture.
  const trouble = useIsOffline() ? 'REF.WEBCAM.OFFLINE' : 'REF.WEBCAM.FAILED';
  const { toastMessageV2 } = useNotification();
  // The picture that was shown when refresh was pressed.
  const [refreshed, setRefreshed] = useState<typeof webcamImageData>();
  // If the very same object is still there when loading ends, no newer picture was stored. The
  // mark is cleared so that the toast comes once for each press. The comparison needs an object
  // from the store, as the default {} is new on each render; that holds because refresh is only
  // offered with a picture.
  useWhen(!isLoading && refreshed === webcamImageData, () => {
    setRefreshed(undefined);
    toastMessageV2('', { text: translate(trouble) });
  });
  // Both buttons stay disabled with this reason while there's no file to hand over.
  const disabledReason = path ? undefined : translate('REF.WEBCAM.NOTHING_TO_KEEP');

  const refresh = {
    iconMonochromeName: RefreshIcon,
    accessibilityLabel: translate('REF.WEBCAM.REFRESH'),
    // This doesn't use `getWebcamImage`, which would clear the picture and leave nothing to fall
    // back on.
    onPress() {
      setRefreshed(webcamImageData);
      refreshWebcamImage();
    },
  };
  const footer = (
    <>
      <WebcamButton
        label={translate('BLOCKS.WEBCAM.SAVE')}
        icon={Download}
        disabledReason={disabledReason}
        onPress={() => path && void onSave(path)}
      />
      <WebcamButton
        label={translate('BLOCKS.WEBCAM.SHARE')}
        icon={GlyphMap.share}
        disabledReason={disabledReason}
        onPress={() => path && void onShare(path, imageType)}
      />
    </>
  );

  return (
    <WebcamPage
      title={translate('REF.DASHBOARD_MENU.WEBCAM')}
      uri={base64 && `data:${imageType};base64,${base64}`}
      caption={momentText(lastModified, today)}
      action={base64 && !isLoading ? refresh : undefined}
      footer={base64 && footer}
    >
      {isLoading && (
        // It may turn above a bright picture.
        <Box padding={12} borderRadius={32} backgroundColor={colors.solidBlack}>
          <Spinner size={40} color={colors.solidWhite} />
        </Box>
      )}
      {!isLoading && !base64 && (
        <WebcamTrouble text={translate(hasNone ? 'REF.WEBCAM.NO_PICTURE' : trouble)} onRetry={getWebcamImage} />
      )}
    </WebcamPage>
  );
}
