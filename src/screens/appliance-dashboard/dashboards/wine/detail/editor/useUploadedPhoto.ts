import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/**
 * Calls back with the address of a photo that was taken for this form: another one may be open below. The photo is
 * cleared when the form closes.
 */
export function useUploadedPhoto(onUploaded: (address: string) => void) {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const isOwn = useAppSelector((state) => selectors.getPhotoForm(state) === key);
  const stored = useAppSelector(selectors.getUploadedPhoto);
  const isUploading = useAppSelector(selectors.getUploadImageLoading);
  const address = isOwn ? stored : undefined;
  const isLoading = isOwn && isUploading;
  const [isAwaited, setIsAwaited] = useState(false);
  if (address && isAwaited) setIsAwaited(false);
  if (!address && isLoading && !isAwaited) setIsAwaited(true);

  const hand = useEffectEvent(onUploaded);
  const clear = useEffectEvent(() => isOwn && dispatch(actions.uploadPhoto()));
  useEffect(() => () => void clear(), []);
  useEffect(() => {
    if (address) hand(address);
  }, [address]);
  return { isLoading, hasFailed: isAwaited && !isLoading };
}
