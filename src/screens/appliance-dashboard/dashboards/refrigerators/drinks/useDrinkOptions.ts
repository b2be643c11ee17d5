/*
 * Provides the drink options that fit the coldest zone and the cooling technology, together with
 * the state of the page that waits for them. Options in the store count only if both values match;
 * otherwise useAsked is told that they are missing and how to request them.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { RefrigeratorTechnology } from '@/services/model/records/drinkOptions';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { coldestOf } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';

const { actions, selectors } = refrigeratorSlice;

/** The drinks that can be chilled in this refrigerator. Options of another refrigerator are never returned. */
export function useDrinkOptions() {
  const dispatch = useAppDispatch();
  const { isWidget, answers } = useDrinkFlow();
  const { technology = RefrigeratorTechnology.TNF } = answers;
  // A widget has no zones to read, so coldestOf gets an empty object and returns -18.
  const celsius = useAppSelector((state) => coldestOf(isWidget ? {} : getRefrigeratorStatus(state).values));
  const stored = useAppSelector(selectors.getSmartDrinkOptions);
  // If the zone changes from -18 to 4, the options stored for -18 no longer match and become
  // undefined.
  const options = stored?.celsius === celsius && stored.technology === technology ? stored : undefined;
  const page = useAsked({
    isThere: !!options,
    isLoading: useAppSelector(selectors.getLoadingSmartDrinkOptions),
    ask: () => dispatch(actions.retrieveSmartDrinkOptions({ celsius, technology })),
  });
  return { options, page };
}
