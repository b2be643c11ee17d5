import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { foodListsSlice } from '../state/foodListsSlice';

const { actions, selectors } = foodListsSlice;

/** The food catalogue, for screens that work without it. Empty until it's loaded. */
export function useKnownFoods() {
  const dispatch = useAppDispatch();
  const catalogue = useAppSelector(selectors.getFoodItemRefrigerator);
  const isMissing = catalogue.length === 0;
  useEffect(() => {
    if (isMissing) dispatch(actions.retrieveFoodItemRefrigerator());
  }, [dispatch, isMissing]);
  return catalogue;
}
