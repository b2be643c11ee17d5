import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { REQUEST } from './model/locationAccess';
import { useForeground } from '@/app/core/useForeground';

const checkOnly = refrigeratorSlice.actions.checkProfileHabitPermission(REQUEST.checkOnly);

/**
 * Updates the location permission in the store, also after a visit to the device's settings. Never opens a permission
 * dialog.
 */
export function useProfileHabitPermission() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(checkOnly), [dispatch]);
  useForeground(() => dispatch(checkOnly));
}
