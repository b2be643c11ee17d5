import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isOnHoliday } from '../../refrigerators/model/RefrigeratorStatus';
import { refrigeratorSlice } from '../../refrigerators/state/refrigeratorSlice';
import { getRefrigeratorStatus } from '../../refrigerators/zones/state/refrigeratorStatus';
import { foodListsSlice, getFoodLocatorCategoryRefrigeratorDemoMode } from '../state/foodListsSlice';
import { useInventoryError } from '../useInventoryError';
import { placeName } from './model/placeName';

const { actions, selectors } = foodListsSlice;
const { getActiveAppliance } = appliancesSlice.selectors;

/**
 * The categories, and the best position for the chosen one. Opened from the home's widget it's for refrigerators in
 * general.
 */
export function useFoodLocator(foodCategory: string | undefined) {
  const dispatch = useAppDispatch();
  const brand = useAppSelector((state) => getActiveAppliance(state)?.brand);
  const series = useAppSelector((state) => getActiveAppliance(state)?.seriesVersion);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const categories = useAppSelector((state) =>
    isDemoMode
      ? getFoodLocatorCategoryRefrigeratorDemoMode()
      : selectors.getFoodLocatorCategories(state, { brand, series }),
  );
  const page = useAsked({
    isThere: categories.length > 0,
    isLoading: useLoader('retrieveFoodLocatorCategoriesLoading'),
    ask: () => dispatch(actions.retrieveFoodLocatorCategories({ brand, series })),
  });
  useInventoryError();

  // After a failed request the store still has the previous response, which is for another category.
  const tip = useAppSelector(refrigeratorSlice.selectors.foodLocatorTip);
  const isAnswer = tip?.foodCategory === foodCategory && (placeName(tip?.zone) || tip?.description);
  return {
    categories,
    page,
    isTooWarm: useAppSelector((state) => isOnHoliday(getRefrigeratorStatus(state))),
    /** Undefined also for an answer of which nothing can be shown. */
    position: (isAnswer && tip) || undefined,
    isLocating: useLoader('retrieveFoodLocatorRefLoading'),
    locate() {
      if (foodCategory) dispatch(actions.retrieveFoodLocatorRefrigerator({ foodCategory, series }));
    },
  };
}
