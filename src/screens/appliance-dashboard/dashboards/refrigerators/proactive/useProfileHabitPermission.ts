import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { REQUEST } from './model/locationAccess';
import { useForeground } from './useForeground';

const checkOnly = refrigeratorSlice.actions.checkProfileHabitPermission(REQUEST.checkOnly);

/** Keeps what is known of the location fresh, also after a visit to the device's settings. It never asks. */
export function useProfileHabitPermission() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(checkOnly), [dispatch]);
  useForeground(() => dispatch(checkOnly));
}
