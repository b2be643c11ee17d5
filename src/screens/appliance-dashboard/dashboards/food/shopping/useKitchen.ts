import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import { foodListsSlice } from '../state/foodListsSlice';
import { getKitchen } from '../state/inventoryView';

const { retrieveFoodItemRefrigerator, retrieveInventoryFoodList } = foodListsSlice.actions;

/** The known foods, for screens that work without them. Empty until they are loaded. */
export function useKnownFoods() {
  const dispatch = useAppDispatch();
  const catalogue = useAppSelector(foodListsSlice.selectors.getFoodItemRefrigerator);
  useWhen(catalogue.length === 0, () => dispatch(retrieveFoodItemRefrigerator()));
  return catalogue;
}

/** The same, with where they are kept. */
export function useKitchen(macAddress: string) {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const kitchen = useAppSelector((state) => getKitchen(state, macAddress));
  const lacksLists = kitchen.foodLists.length === 0;
  useKnownFoods();
  // The store holds one inventory's food lists, so pages below this one mustn't ask for theirs.
  const isWanted = useIsFocused() && lacksLists && !isOffline;
  useEffect(() => {
    if (isWanted) dispatch(retrieveInventoryFoodList({ macAddress }));
  }, [dispatch, isWanted, macAddress]);
  return kitchen;
}
