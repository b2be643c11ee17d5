/*
 * Takes photos of a receipt's pages and hands them on once they are confirmed. Each snapshot goes
 * through the photo hook, which supplies the list for the strip, the leave guard and the
 * confirmation. Confirming either opens the page for adding a receipt to the wallet, or reads the
 * dates first and opens the appliance's receipt page with the photos. In both cases the photos are
 * let go before the camera page is replaced.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { useLeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { Box } from '@/_shared/design-system/components/Box';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { CameraCaptureOverlay } from '@/_shared/kuv-ui/components/camera/CameraCaptureOverlay';
import { SharedCameraScreen } from '@/_shared/kuv-ui/components/camera/SharedCameraScreen';
import { useSnapshot } from '@/_shared/kuv-ui/components/camera/useSnapshot';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { eventFor } from '../model/warningModals';
import { PhotoStrip } from './PhotoStrip';
import { recogniseDates } from './recogniseDates';
import { useReceiptPhotos } from './useReceiptPhotos';

const { deleteReceiptsCamera, setNewReceipts, storeRecognizedDates } = widgetsSlice.actions;

/** Photographs the pages of a receipt, one after the other. */
export function MyReceiptsCameraScreen() {
  const dispatch = useAppDispatch();
  const { receiptWalletWidget = false } = useKuvRoute<'MyReceiptsCamera'>().params;
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';
  const { photos, isPreparing, keep, dropLast, letGo, isHandedOver } = useReceiptPhotos();
  const { photo, clear, camera, controls } = useSnapshot(keep);
  const [isReading, setIsReading] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // The camera is drawn only while this page is in front, so it isn't kept running beneath the
  // picture editor.
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const { ask, question } = useLeaveQuestion();
  // What a notice opens comes above the photos. Whoever goes back drops a single one, as with any camera.
  const leaveOrAsk = photos.length > 1 ? ask : (leave: () => void) => leave();
  // With one photo the person leaves at once; with two or more the question comes first.
  useLeaveGuard(photos.length > 0, leaveOrAsk, { staysBelow: true, isOver: isHandedOver });
  // The snapshot is matched by mainUri, but filterUri is what gets shown and read. Without a match
  // the live camera is displayed.
  const current = photos.find(({ mainUri }) => mainUri === photo);

  async function confirm() {
    if (isReading) return;
    // On this path no dates are read, and the photos aren't passed as parameters.
    if (receiptWalletWidget) {
      letGo();
      dispatch(setNewReceipts(true));
      return NavigationService.openInstead('ReceiptWalletAdd', { new: true });
    }
    // Hides the strip and the controls while the dates are read. It is reset only if the person
    // has moved to another page, as otherwise this one is replaced.
    setIsReading(true);
    const dates = await recogniseDates(photos.map(({ filterUri }) => filterUri));
    // Another page may have been opened meanwhile. Below it the camera keeps its photos, to be confirmed again.
    if (!navigation.isFocused()) return setIsReading(false);
    letGo();
    dispatch(deleteReceiptsCamera());
    dispatch(storeRecognizedDates({ macAddress, dates }));
    // The receiving page uploads these photos, or asks first if a receipt would be replaced. The
    // event names the warning that follows from the dates.
    NavigationService.openInstead('VirtualWallet', { event: { name: eventFor(dates) }, photosData: photos });
  }

  // Removes the page as well as the snapshot. Clearing alone, as the add button does, would keep
  // the page among those to be confirmed: after a third photo, cancelling leaves two, adding
  // leaves three.
  const cancel = () => {
    dropLast();
    clear();
  };
  return (
    <Box flex={1} paddingBottom={bottom} backgroundColorKey="kuv_sem_color_surface_low">
      <PageBar title={translate('RECEIPTS.PHOTOGRAPH')} leftAction={NavigationService.goBack} />
      {isFocused && (
        <SharedCameraScreen
          {...camera}
          showCamera={!current}
          photo={current?.filterUri ?? ''}
          overlayType="RECEIPT_SCAN"
          enableOverlay
          centeredMessage={translate('CVC.RECEIPTS.CAMERA_MESSAGE')}
          loader={isReading || isPreparing}
        >
          {!isReading && (
            <>
              <PhotoStrip photos={photos} onAdd={current && clear} onConfirm={() => void confirm()} />
              <CameraCaptureOverlay
                {...controls}
                pictureLoaded={!!current}
                onCancelPhoto={cancel}
                onConfirmPicture={() => void confirm()}
                mixpanelWowFeature="receipts"
              />
            </>
          )}
        </SharedCameraScreen>
      )}
      {question}
    </Box>
  );
}
