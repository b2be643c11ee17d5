/*
 * Sends a change and reports success only after two things: a truthy answer from the dispatch, and
 * the success flag in the store for that kind of change. The hook then lowers the flag and runs
 * the callback.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { sendChange } from './sendChange';
import { smartInventorySlice } from './state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

const alerts = {
  itemsAdded: [selectors.getSmartInventoryAddItemAlert, actions.showSmartInventoryAddItemAlert],
  itemsRemoved: [selectors.getSmartInventoryRemoveItemAlert, actions.showSmartInventoryRemoveItemAlert],
  positionSaved: [selectors.getSmartInventoryAddNewPositionAlert, actions.showSmartInventoryPositionSavedAlert],
} as const;

/** Dispatches a change, and continues when its success flag is set. Flags of other changes are ignored. */
export function useConfirmedChange(alert: keyof typeof alerts, onConfirmed: () => void) {
  const dispatch = useAppDispatch();
  const [select, show] = alerts[alert];
  const isRaised = useAppSelector(select);
  const [stage, setStage] = useState<'idle' | 'waiting' | 'accepted'>('idle');
  // A flag that is raised while the stage is idle or waiting has no effect until the dispatch has
  // been accepted.
  const isConfirmed = stage === 'accepted' && isRaised;
  const isWaiting = stage === 'waiting';

  // As an effect event, it calls the latest onConfirmed without making the effect depend on it.
  const tell = useEffectEvent(() => {
    dispatch(show(false));
    onConfirmed();
  });
  useEffect(() => {
    if (isConfirmed) tell();
  }, [isConfirmed]);

  async function send(change: PayloadAction<object>) {
    // A second call during the wait is dropped, not queued.
    if (isWaiting) return;
    setStage('waiting');
    setStage((await dispatch(sendChange(change))) ? 'accepted' : 'idle');
  }
  return { send, isWaiting };
}
