import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { Tell } from './model/Tell';

const { actions, selectors } = refrigeratorSlice;

/**
 * Shows a toast, once, if the cloud has rejected a change; only on the focused page. Returns a function that shows
 * other toasts.
 */
export function useProfileToast(): Tell {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isRefused = useAppSelector(selectors.getProfileFailure) === 'write';
  const isFocused = useIsFocused();
  const tell: Tell = (key, variables) =>
    toastMessageV2(NotificationIds.COOL_ID.REF_PROFILE_TOAST, { text: translate(key, variables) });

  useWhen(isRefused && isFocused, () => {
    dispatch(actions.storeProfileFailure(null));
    tell('DS.SETTING.FAILED');
  });
  return tell;
}
