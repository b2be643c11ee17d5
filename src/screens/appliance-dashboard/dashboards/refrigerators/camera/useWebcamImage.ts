/*
 * Requests the webcam picture when a page opens or the active appliance changes, and hands out the
 * stored result with its loading state. Picture and loader live in the store, so the hook only
 * dispatches and reads.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import { ServiceName } from '@/services/model/storedFile';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';

const { actions, selectors } = utilsSlice;

/** The active appliance's latest picture. It's cleared on unmount, so that it's never shown for another appliance. */
export function useWebcamImage() {
  const dispatch = useAppDispatch();
  const { macAddress, seriesVersion } = useRefrigeratorStatus();
  const isPantrovo = seriesVersion === RefrigeratorSeriesVersion.multidoorBrik90kivra9;
  // The series decides which service holds the pictures.
  const serviceName = isPantrovo ? ServiceName.PANTROVO_WEBCAM : ServiceName.VISION_WEBCAM;

  const resetWebcamImage = () => void dispatch(actions.storeWebcam(undefined));
  /** The present picture stays until a newer one has come. */
  const refreshWebcamImage = () => void dispatch(actions.retrieveWebcam({ macAddress, serviceName }));
  // Clears first, so the page shows the spinner instead of an old picture or error; this suits the
  // first request and a retry.
  function getWebcamImage() {
    resetWebcamImage();
    refreshWebcamImage();
  }
  // Effect events see the latest values without being dependencies, so the request is only
  // repeated for another `macAddress`.
  const ask = useEffectEvent(getWebcamImage);
  const forget = useEffectEvent(resetWebcamImage);
  // When the appliance changes, the cleanup clears the old picture before the new request. As a
  // layout effect this happens before the screen is painted.
  useLayoutEffect(() => {
    ask();
    return () => forget();
  }, [macAddress]);

  return {
    webcamImageData: useAppSelector(selectors.getWebcamImage),
    isLoading: useLoader('webcamLoading'),
    getWebcamImage,
    refreshWebcamImage,
  };
}
