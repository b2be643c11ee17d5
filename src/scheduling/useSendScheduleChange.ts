import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { sendScheduleChange } from './sendScheduleChange';

/** Sends a change to a schedule from a screen. If that has been closed meanwhile, a toast tells about a failure. */
export function useSendScheduleChange() {
  const store = useStore<AppState>();
  const { toastMessageV2 } = useNotification();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  async function send(change: Action) {
    const told = await sendScheduleChange(store, change);
    if (told === 'failed' && !isOpen.current) toastMessageV2('', { text: translate('SCHEDULES.NOT_SAVED') });
    return told;
  }

  return { send, isOpen };
}
