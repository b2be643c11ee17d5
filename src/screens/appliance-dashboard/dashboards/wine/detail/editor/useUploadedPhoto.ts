import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** Hands over the address of the picture that is taken while a bottle's form is open, and forgets it with the form. */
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
