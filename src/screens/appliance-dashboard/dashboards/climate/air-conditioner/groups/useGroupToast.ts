import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';

const { actions, selectors } = appliancesSlice;

function textOf(type: string | undefined, name: string | undefined) {
  if (type === 'DELETE_SINGLE') return translate('AC.GROUP_DASHBOARD.TOAST_UNIT_REMOVED');
  return translate(name ? 'AC.GROUP_DASHBOARD.TOAST_NAMED_DELETED' : 'AC.GROUP_DASHBOARD.TOAST_DELETED', { name });
}

/**
 * Shows a toast once after a unit has left its group, or after the group with this name was deleted. Only the focused
 * page shows it.
 */
export function useGroupToast(groupName?: string) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const { visible, type } = useAppSelector(selectors.getShowGroupToast);
  const isDue = useIsFocused() && visible;
  const tell = useEffectEvent(() => {
    toastMessageV2('', { text: textOf(type, groupName) });
    dispatch(actions.showGroupToast({ visible: false }));
  });
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
}
