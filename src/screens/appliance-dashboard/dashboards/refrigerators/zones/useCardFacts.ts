/*
 * Collects what shownRow needs besides the row itself: the appliance's status, its reachability
 * and faults, the food and the open wishes. The hooks inside the returned object run
 * unconditionally, which keeps their order the same in each render.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useReach } from '../../../components/useReach';
import { useStoredFood } from '../../food/useStoredFood';
import { isRoom } from '../model/RefrigeratorStatus';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { isSetFor } from '../tar-nix/model/tarNixSetting';
import { placeOfZone, switchZoneInventoryOf } from './model/placeOfZone';
import type { CardFacts } from './model/shownRow';
import { getSelectedCategoriesTarNix } from './state/tarNixCategories';
import { getZoneWishes } from './state/zoneWishes';
import { useFreezerHasError } from './useFreezerHasError';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

export function useCardFacts(zone: string): CardFacts {
  const status = useRefrigeratorStatus();
  const food = useStoredFood(status.macAddress, placeOfZone(status, zone));
  const chosen = useAppSelector(getSelectedCategoriesTarNix);
  const suggestions = useAppSelector(refrigeratorSlice.selectors.getFoodCategoryTemperature);
  // The inventory has no separate place for a drawer inside the fridge.
  const isPartOfPlace = isRoom(zone) || zone === 'chiller' || zone === 'lower';
  // The chosen categories are passed on only while the room's setting still fits them; otherwise
  // the card gets an empty list. The wishes cover the whole appliance, not just this zone.
  return {
    status,
    hasError: useFreezerHasError(),
    isOffline: useReach() === 'OFFLINE',
    selectedCategoriesTarNix: isSetFor(chosen, status, suggestions) ? chosen : [],
    dynamicSwitchZoneInventoryType: switchZoneInventoryOf(status),
    food: isPartOfPlace ? undefined : food,
    wishes: useAppSelector(getZoneWishes),
  };
}
