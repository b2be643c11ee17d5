/*
 * Saves the form's bottle and then leaves the form. `save` turns the typed fields into a change,
 * may first ask about the zone's climate, and submits the matching action with `leave` as the
 * follow-up. Callers also get what `useWineChange` returns, apart from `submit`.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isWC } from '@/appliances/model/ApplianceType';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { goToInventory } from '../../food/editor/goToInventory';
import { WIDGET } from '../../food/model/inventoryKey';
import { smartInventorySlice } from '../../food/state/smartInventorySlice';
import { useStoredWines } from '../components/useStoredWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { startZoneProgram } from '../zones/startZoneProgram';
import { changeOf } from './model/bottleChange';
import { enteredFields, type BottleDraft } from './model/bottleDraft';
import { sectionOf } from './model/climate';
import { showWines } from './showWines';
import { useWineChange } from './useWineChange';
import type { ZonePlan } from './useZonePlan';
import { useZoneQuestion } from './useZoneQuestion';

const { actions } = wineCellarSlice;

interface Saving {
  wine: Partial<WineBottle>;
  isAdding: boolean;
  /** Opened from a food inventory. */
  isFromInventory: boolean;
}

/** Saves a bottle, and returns to the cellar's wines, or to the food inventory. */
export function useSaveBottle({ wine, isAdding, isFromInventory }: Saving) {
  const dispatch = useAppDispatch();
  const stored = useStoredWines();
  // The inventory of the home's widget belongs to no appliance.
  const macAddress = useMacAddress() || WIDGET;
  const isCellar = useFromAppliance((appliance) => isWC(appliance?.applianceTypeName));
  const askAboutZone = useZoneQuestion();

  const { submit, ...saving } = useWineChange();

  const requests = {
    // Only a new wine gets the address here. The other two actions receive the bottle as
    // `changeOf` built it, with its `id`.
    newWine: (bottle: WineBottle) => actions.sendNewBottle({ ...bottle, macAddress }),
    moreBottles: actions.sendMoreBottles,
    changedWine: actions.editBottle,
  };
  function leave() {
    if (isCellar) return showWines();
    // Requests the items again, so that the inventory can show the change.
    dispatch(smartInventorySlice.actions.retrieveSmartInventoryItems({ macAddress }));
    if (isFromInventory) goToInventory(macAddress);
    else NavigationService.navigate(Screen.ApplianceDashboardWithTab);
  }

  async function save(typed: Partial<BottleDraft>, plan: ZonePlan | undefined) {
    // The plan's zone is added only if it differs from the wine's: with 1 stored and 2 planned,
    // `zone: 2` is added. Being spread last, it wins over a typed zone.
    const entered = { ...enteredFields(typed), ...(plan && plan.zone !== wine.zone && { zone: plan.zone }) };
    const { change, bottle } = changeOf({ wine, entered, isAdding, stored });
    if (plan?.isNews && plan.climate) {
      const answer = await askAboutZone(plan.climate);
      // Without an answer nothing is saved, as the request comes after this. Only 'now' starts the
      // program; another answer just saves the bottle.
      if (!answer) return;
      if (answer === 'now') dispatch(startZoneProgram(sectionOf(plan.zone), plan.climate));
    }
    submit(requests[change](bottle as WineBottle), leave);
  }
  return { save, ...saving };
}
