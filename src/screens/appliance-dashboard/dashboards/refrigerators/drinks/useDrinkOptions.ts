import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAsked } from '@/screens/home/components/useAsked';
import { RefrigeratorTechnology } from '@/services/model/records/drinkOptions';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { coldestOf } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';

const { actions, selectors } = refrigeratorSlice;

/** What can be chilled in this refrigerator. The times for another are never given. */
export function useDrinkOptions() {
  const dispatch = useAppDispatch();
  const { isWidget, answers } = useDrinkFlow();
  const { technology = RefrigeratorTechnology.TNF } = answers;
  const celsius = useAppSelector((state) => coldestOf(isWidget ? {} : getRefrigeratorStatus(state).values));
  const stored = useAppSelector(selectors.getSmartDrinkOptions);
  const options = stored?.celsius === celsius && stored.technology === technology ? stored : undefined;
  const page = useAsked({
    isThere: !!options,
    isLoading: useAppSelector(selectors.getLoadingSmartDrinkOptions),
    ask: () => dispatch(actions.retrieveSmartDrinkOptions({ celsius, technology })),
  });
  return { options, page };
}
