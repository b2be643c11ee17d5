import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/**
 * Calls back with the address of a photo that was taken for the open form. The photo is cleared when the form closes.
 */
export function useUploadedPhoto(onUploaded: (address: string) => void) {
  const dispatch = useAppDispatch();
  const address = useAppSelector(selectors.getUploadedPhoto);
  const isLoading = useAppSelector(selectors.getUploadImageLoading);
  const [wasSent, setWasSent] = useState(false);
  if (isLoading && !wasSent) setWasSent(true);

  const hand = useEffectEvent(onUploaded);
  useEffect(() => () => void dispatch(actions.uploadPhoto()), [dispatch]);
  useEffect(() => {
    if (address) hand(address);
  }, [address]);
  return { isLoading, hasFailed: wasSent && !isLoading && !address };
}
