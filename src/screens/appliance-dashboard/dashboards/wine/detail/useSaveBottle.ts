import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { goToInventory } from '../../food/editor/goToInventory';
import { WIDGET } from '../../food/model/inventoryKey';
import { smartInventorySlice } from '../../food/state/smartInventorySlice';
import { useStoredWines } from '../components/useStoredWines';
import { isConnectedCellar } from '../model/cellarKinds';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { startZoneProgram } from '../zones/startZoneProgram';
import { enteredFields, type BottleDraft } from './model/bottleDraft';
import { sectionOf } from './model/climate';
import { changeOf, saveTable, type Cellar } from './model/saveTable';
import { showWines } from './showWines';
import { useWineChange } from './useWineChange';
import type { ZonePlan } from './useZonePlan';
import { useZoneQuestion } from './useZoneQuestion';

const { actions } = wineCellarSlice;

function cellarOf(appliance: Appliance | undefined): Cellar {
  if (isConnectedCellar(appliance)) return 'connected';
  return isWC(appliance?.applianceTypeName) ? 'listOnly' : 'inventory';
}

interface Saving {
  wine: Partial<WineBottle>;
  isAdding: boolean;
  /** Opened from a food inventory. */
  isFromInventory: boolean;
}

/** Saves a bottle according to the row of `saveTable` for the wine and its cellar. */
export function useSaveBottle({ wine, isAdding, isFromInventory }: Saving) {
  const dispatch = useAppDispatch();
  const stored = useStoredWines();
  // The inventory of the home's widget belongs to no appliance.
  const macAddress = useMacAddress() || WIDGET;
  const cellar = useFromAppliance(cellarOf);
  const askAboutZone = useZoneQuestion();

  const { submit, ...saving } = useWineChange();

  const leaveFor = {
    wines: showWines,
    origin() {
      dispatch(smartInventorySlice.actions.retrieveSmartInventoryItems({ macAddress }));
      if (isFromInventory) goToInventory(macAddress);
      else NavigationService.navigate(Screen.ApplianceDashboardWithTab);
    },
  };
  const requests = {
    sendNewBottle: (bottle: WineBottle) => actions.sendNewBottle({ ...bottle, macAddress }),
    sendMoreBottles: actions.sendMoreBottles,
    editBottle: actions.editBottle,
  };

  async function save(typed: Partial<BottleDraft>, plan: ZonePlan | undefined) {
    const entered = { ...enteredFields(typed), ...(plan && plan.zone !== wine.zone && { zone: plan.zone }) };
    const { change, bottle } = changeOf({ wine, entered, isAdding, stored });
    const { asksAboutZone, request, leadsTo } = saveTable[cellar][change];
    if (asksAboutZone && plan?.isNews && plan.climate) {
      const answer = await askAboutZone(plan.climate);
      if (!answer) return;
      if (answer === 'now') dispatch(startZoneProgram(sectionOf(plan.zone), plan.climate));
    }
    submit(requests[request](bottle as WineBottle), leaveFor[leadsTo]);
  }
  return { save, ...saving };
}
