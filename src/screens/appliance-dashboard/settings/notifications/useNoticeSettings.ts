import { useEffect, useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import type { NoticeSetting } from './model/noticeSettings';

/** The store has no status for failed requests, so a request counts as failed after this time. */
const PATIENCE_MS = 8000;

const { actions, selectors } = notificationsSlice;

/** Whether the timeout has passed since `begun` last changed. */
function useIsOverdue(begun: unknown) {
  const [overdue, setOverdue] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setOverdue(begun), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [begun]);
  return overdue === begun;
}

/** The active appliance's notification settings. A switch shows the new value while pending, and reverts on failure. */
export function useNoticeSettings(id: string, unit: string | undefined) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => selectors.getSettingsOf(state, id, unit));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isOffline = useIsOffline();
  const [attempt, setAttempt] = useState(0);
  const [wishes, setWishes] = useState<Readonly<Record<string, boolean | undefined>>>({});
  const hasReadingFailed = useIsOverdue(attempt);
  const haveWishesFailed = useIsOverdue(wishes);

  useEffect(() => void dispatch(actions.retrieveNotificationSettings(undefined)), [dispatch, attempt, isOffline]);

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

  const missing: PageStatusName = isOffline ? 'offline' : hasReadingFailed ? 'failed' : 'loading';
  return {
    stored,
    switchOf,
    flip,
    status: stored || isDemoMode ? undefined : missing,
    retry: () => setAttempt(attempt + 1),
  };
}
