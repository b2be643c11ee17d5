/*
 * Sends a mode's save action and follows its progress in the store, calling onSaved when it turns
 * to 'done'.
 */
import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { SECTION_NAME } from '../model/modes';

const { actions, selectors } = refrigeratorSlice;

/** The progress of the save request from this page. Requests from an earlier page are ignored. */
export function useModeSave(mode: SECTION_NAME, onSaved?: () => void) {
  const dispatch = useAppDispatch();
  const [isAsked, setIsAsked] = useState(false);
  const progress = useAppSelector((state) => (isAsked ? selectors.getModeSave(state, mode) : undefined));
  const saved = useEffectEvent(() => onSaved?.());
  useEffect(() => {
    if (progress === 'done') saved();
  }, [progress]);

  function save(action: Action) {
    // Must come before the request and before isAsked is set: a 'done' left from an earlier save
    // would otherwise be taken for this one's and call onSaved at once.
    dispatch(actions.storeModeSave({ mode, progress: 'waiting' }));
    dispatch(action);
    setIsAsked(true);
  }
  return { progress, save };
}
