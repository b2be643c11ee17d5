import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { otaSlice } from '@/screens/enrollment/state/otaSlice';
import { getCookingObstacle } from '../state/cookingObstacles';
import { quickStartRequest } from './cookingRequests';
import { useCookingStart } from './useCookingStart';

const { actions, selectors } = appliancesSlice;

function withOven() {
  const store = createKuvStore();
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(ovens.qem);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  return { store, macAddress };
}

test('an oven that preheats by the clock is sent that time too', async () => {
  vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const { store, macAddress } = withOven();

  const { start } = valueOnce(store, () => useCookingStart());
  start(quickStartRequest(store.getState(), 'PROGRAMS.OV.CONVENTIONAL')!);
  const sent = () => selectors.getCommandUnderWayOf(store.getState(), macAddress)?.parameters;
  await vi.waitFor(() => expect(sent()).toHaveProperty('prTime', '53'));
});

test('an oven isn’t started while it installs an update', () => {
  const { store, macAddress } = withOven();
  const obstacle = () => getCookingObstacle(store.getState());
  expect(obstacle()).toBeUndefined();
  const state = 'IN_PROGRESS';
  const campaign = { jobId: 'a', macAddress, state, otaUpdate: state, runningSince: Date.now() } as const;
  store.dispatch(otaSlice.actions.setActiveOtaCampaign(campaign));
  expect(obstacle()).toBeDefined();
});
