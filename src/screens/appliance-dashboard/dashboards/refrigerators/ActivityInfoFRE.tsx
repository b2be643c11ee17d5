/*
 * Makes the activity line on a freezer's home card. A cooling appliance that is unconnected gets a
 * count of its food entries, which is requested and then read from the store. For the others
 * `RuleLine` gets `freezerLine` as the rule that turns the reported settings into an activity.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppSelector, useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { type Appliance, isCoolingUnconnected } from '@/appliances/model/Appliance';
import { cabinetOf } from '@/appliances/model/cabinets';
import type { Named } from '@/appliances/model/ParameterName';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { says, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { foodCountSlice } from '../food/state/foodCountSlice';
import { coolingLine } from './coolingLine';

/**
 * Declaration merging adds these two names to the shared parameters, so that `tempSel${zone}` is
 * also a known name for LZ and UZ.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'tempSelLZ' | 'tempSelUZ'> {}
}

function freezerLine(freezer: Appliance, online: boolean): Activity {
  if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
  const set = (zone: 'Z2' | 'Z3' | 'LZ' | 'UZ') => reported(freezer, `tempSel${zone}`);
  const cabinet = cabinetOf(freezer.seriesVersion, freezer.lastShadow?.parameters);
  // Two zones show both settings, LZ before UZ. Otherwise there is one: `tempSelZ2` for 'freezer',
  // `tempSelZ3` for whatever else `cabinetOf` returns.
  if (cabinet === 'twoZones') return coolingLine(freezer, set('LZ'), set('UZ'));
  return coolingLine(freezer, set(cabinet === 'freezer' ? 'Z2' : 'Z3'));
}

function FoodCount({ macAddress }: CardLineProps) {
  const dispatch = useAppDispatch();
  // The MAC address is also the key, so a card that is given another appliance asks for that one's
  // food.
  useKeptFresh(() => dispatch(foodCountSlice.actions.retrieveFoodInventoryCount(macAddress)), macAddress);
  // Counts entries, not their quantities. The selector returns the number rather than the filtered
  // list, which would be a new array each time and cause needless redraws.
  const count = useAppSelector(
    (state) =>
      foodCountSlice.selectors.getFoodInventoryCount(state).filter((entry) => entry.macAddress === macAddress).length,
  );
  return <ActivityLine text={`${count} ${translate('REF.INVENTORY.CARD_BOTTOM_OC')}`} />;
}

/** Its temperatures, or without a connection the number of food items. */
export function ActivityInfoFRE(card: CardLineProps) {
  const hasContentsOnly = useFromAppliance((freezer) => isCoolingUnconnected(freezer ?? {}), card.macAddress);
  return hasContentsOnly ? <FoodCount {...card} /> : <RuleLine {...card} rule={freezerLine} />;
}
