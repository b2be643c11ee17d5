/*
 * Drives the drawer in which food is chosen for a TarNix room. Opening it loads the categories and
 * their temperatures, the drawer's setters record a target mode or temperature in a ref, and
 * confirming closes the drawer and sends that target. The selected food is stored and announced in
 * a callback given to sendTarNixChoice, not at the moment of the press.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FoodItems } from '@/generated/icons/food';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { getDescriptionVisualTarNix } from '../model/tarNixSuggestions';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { roomOf, type TarNixChoice } from '../tar-nix/model/tarNixSetting';
import { sendTarNixChoice } from './sendTarNixChoice';
import { getSelectedCategoriesTarNix } from './state/tarNixCategories';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

type Ids = readonly FoodCategory['id'][];

const { actions, selectors } = refrigeratorSlice;
const food = foodListsSlice.actions;

/** The toast about the food in a TarNix room. For the pro variant it includes the temperature. */
function categoriesMessage(chosen: readonly FoodCategory[], proTemperature?: string | number) {
  const categories = getDescriptionVisualTarNix(chosen);
  // Compared with undefined, as 0 is a valid temperature that must still be shown.
  return proTemperature === undefined
    ? `${translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES')} ${categories}`
    : translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES_TAR_NIX_PRO', { categories, temp: proTemperature });
}

/** The props of the visual TarNix drawer: the food to select from, and the handlers for the selection. */
export function useTarNixConfirm(room: RefrigeratorZone, closeAction: () => void) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const { toastMessage } = useNotification();
  const status = useRefrigeratorStatus();
  const foodCategories = useAppSelector(foodListsSlice.selectors.getFoodCategoryRefrigerator);
  const temperatureMatrix = useAppSelector(selectors.getFoodCategoryTemperature);
  const selected = useAppSelector(getSelectedCategoriesTarNix);
  // A ref, as the drawer may set and confirm a target within the same press.
  const target = useRef<TarNixChoice>({});

  function loadFood() {
    // The categories are fetched only while the list is empty, the temperatures on each call.
    if (foodCategories.length === 0) dispatch(food.retrieveFoodCategoryRefrigerator());
    dispatch(food.retrieveFoodCategoryTemperature());
  }
  // The effect event sees the current render's values, so the effect can have no dependencies and
  // load just once on mounting.
  const loadFirst = useEffectEvent(loadFood);
  useLayoutEffect(() => loadFirst(), []);

  function keepFood({ celsius }: TarNixChoice, ids?: Ids) {
    const { macAddress } = status;
    if (ids) dispatch(food.updateFoodCategoryTarNix({ macAddress, categories: ids }));
    // The selection is stored in any case, but the toast is left out if another appliance has
    // become active meanwhile. The store is read directly, as the hook's own values date from the
    // render.
    if (appliancesSlice.selectors.getActiveApplianceId(store.getState()) !== macAddress) return;
    // At most three categories are named, in the order of foodCategories and not of ids. Without
    // ids, the first two of the stored selection are named.
    const chosen = ids ? foodCategories.filter(({ id }) => ids.slice(0, 3).includes(id)) : selected.slice(0, 2);
    toastMessage(NotificationIds.COOL_ID.REF_SELECTED_CATEGORY_TAR_NIX, {
      message: categoriesMessage(chosen, status.hasTarNixProEnabled ? celsius : undefined),
      svg: <FoodItems fill={colors.solidWhite} />,
    });
  }

  function confirmActionTarNix(ids?: Ids) {
    // Copied, so that a later change to the ref can't alter the choice that the callback reports.
    const choice = { ...target.current };
    closeAction();
    dispatch(sendTarNixChoice(room, choice, () => keepFood(choice, ids)));
  }

  return {
    ...roomOf(status, room, temperatureMatrix),
    isLoadingFood: useLoader('tarNixTableLoading'),
    loadFood,
    foodCategories,
    closeAction,
    // Both setters write to the ref without rendering, so a confirmation in the same press already
    // reads the new target.
    setTargetModeVisualTarNixPlus: (mode: TarNixChoice['mode']) => void (target.current.mode = mode),
    setTargetTempVisualTarNixPro: (celsius: TarNixChoice['celsius']) => void (target.current.celsius = celsius),
    retrieveVisualTarNixProSuggestions: (ids: Ids) => void dispatch(actions.retrieveVisualTarNixProSuggestions(ids)),
    confirmActionTarNix,
  };
}
