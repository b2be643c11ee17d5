/*
 * Photographs a wine label, or takes a picture from the library, and sends it for recognition.
 * `recognise` relies on `prepare` having run for the same photo, since that notes in a ref where
 * the photo came from. Loading and problems come back through the slice, and a problem replaces
 * the camera with `LabelNotRecognized` until it's cleared.
 */
import { useEffect, useRef } from 'react';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { Picture } from '@/platform/image/types';
import { WIDGET } from '../../food/model/inventoryKey';
import { PhotoScreen } from '../../laundry-features/PhotoScreen';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { prepareLabel } from './prepareLabel';
import { LabelNotRecognized } from './components/LabelNotRecognized';

const { actions, selectors } = wineCellarSlice;

/** In the demo, the number of library photos that can be recognised. */
const DEMO_SCANS = 3;

interface WineLabelScannerProps {
  /**
   * Handed on unchanged with the request for recognition.
   */
  originScreen?: string;
  onTypeByHand: () => void;
}

/** Takes a photo of a label and sends it for recognition. A recognised wine is opened on its own page. */
export function WineLabelScanner({ originScreen, onTypeByHand }: WineLabelScannerProps) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isLoading = useAppSelector(selectors.getLabelLoading);
  // Any truthy value shows the problem page, but only 'failed' sets `hasFailed` there.
  const problem = useAppSelector(selectors.getLabelNotRecognized);
  // The inventory of the home's widget belongs to no appliance.
  const macAddress = useMacAddress() || WIDGET;
  const isFromLibrary = useRef(false);
  // Counts library photos. It's kept while the problem page is shown, as this same component
  // renders it, and starts at 0 again after a new mount.
  const scans = useRef(0);

  const tryAgain = () => void dispatch(actions.setLabelNotRecognized(false));
  // Clears the problem before leaving, so that coming back from the form shows the camera and not
  // the old message.
  function typeByHand() {
    tryAgain();
    onTypeByHand();
  }
  // The problem is kept in the store and outlives this component. It's cleared on arrival, so that
  // an earlier scan's message doesn't show, and again on leaving.
  useEffect(() => {
    dispatch(actions.setLabelNotRecognized(false));
    return () => void dispatch(actions.setLabelNotRecognized(false));
  }, [dispatch]);

  // Stores the source in a ref, because `recognise` receives only the path and needs no new render
  // for it.
  function prepare(photo: Picture, isPicked: boolean) {
    isFromLibrary.current = isPicked;
    return prepareLabel(photo, isPicked);
  }
  // In the demo, the first three library photos raise the count from 0 to 3 and are sent; the
  // fourth only triggers the demo's toast. Photos from the camera are neither counted nor limited.
  function recognise(imagePath: string) {
    if (isFromLibrary.current) {
      if (isDemoMode && scans.current >= DEMO_SCANS) return void dispatch(demoSlice.actions.setShowToast(true));
      scans.current += 1;
    }
    dispatch(actions.recognizeScannedWineLabel({ macAddress, isDemoMode, imagePath, originScreen }));
  }

  // Must stay below all the hooks, as React needs the same ones to run on each render.
  if (problem) {
    return (
      <LabelNotRecognized
        hasFailed={problem === 'failed'}
        onClose={tryAgain}
        onTryAgain={tryAgain}
        onInsertManually={typeByHand}
      />
    );
  }
  return (
    <PhotoScreen
      title={translate('WC.ADD_BOTTLE.ADD')}
      guide={{
        overlayType: 'VWC_VIVINO_SCAN',
        centeredMessage: translate('WC.ADD_BOTTLE.HOLD_LABEL'),
        loader: isLoading,
      }}
      origin={{ isWc: true }}
      prepare={prepare}
      onPhoto={recognise}
      foot={<LinkButton label={translate('WC.ADD_BOTTLE.INSERT_MANUALLY_VWC')} onPress={onTypeByHand} />}
    />
  );
}
