import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from './AppState';
import type { AppDispatch } from './storeHandle';

/** A component renders again only when what it selects has changed: select just the values that it shows. */
export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useThunkAppDispatch = useAppDispatch;
