import { useState } from 'react';
import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAfter } from '@/app/core/useAfter';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import type { NoticeSetting } from './model/noticeSettings';

/** The store has no status for failed requests, so a change counts as failed after this time. */
const PATIENCE_MS = 8000;

const { actions, selectors } = notificationsSlice;

/** The active appliance's notification settings. A switch shows the new value while pending, and reverts on failure. */
export function useNoticeSettings(id: string, unit: string | undefined) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => selectors.getSettingsOf(state, id, unit));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const [wishes, setWishes] = useState<Readonly<Record<string, boolean | undefined>>>({});
  const [overdue, setOverdue] = useState<typeof wishes>();
  const haveWishesFailed = overdue === wishes;
  useAfter(PATIENCE_MS, () => setOverdue(wishes), wishes);

  const read = () => void dispatch(actions.retrieveNotificationSettings(undefined));
  const { status, onRetry } = useAwaited(!!stored || isDemoMode, read);
  useKeptFresh(read);

  function switchOf({ name, isOptIn }: NoticeSetting): { isOn: boolean; state?: SettingState } {
    const isOn = Boolean(stored?.[name] ?? !isOptIn);
    const wish = wishes[name];
    if (wish === undefined || wish === isOn) return { isOn };
    return haveWishesFailed ? { isOn, state: 'failed' } : { isOn: wish, state: 'waiting' };
  }

  function flip(setting: NoticeSetting) {
    const wished = { ...(!haveWishesFailed && wishes), [setting.name]: !switchOf(setting).isOn };
    setWishes(wished);
    // Not the others: another phone may have changed them since they were read.
    dispatch(setNotificationSetting({ data: wished }));
  }

  return { stored, switchOf, flip, status, onRetry };
}
