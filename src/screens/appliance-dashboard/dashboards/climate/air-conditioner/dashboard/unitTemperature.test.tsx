import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { airConditioners } from '@/appliances/catalogue/families/airConditioners';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { TemperatureChange } from '../model/acStates';
import type { TemperatureControls } from './TemperatureControls';
import { UnitTemperature } from './UnitTemperature';

const shown = vi.hoisted(() => ({ controls: undefined as ComponentProps<typeof TemperatureControls> | undefined }));
vi.mock('./TemperatureControls', () => ({
  SetTemperature: () => null,
  TemperatureControls(controls: ComponentProps<typeof TemperatureControls>) {
    shown.controls = controls;
    return null;
  },
}));

test('an energy plan is only ended for a temperature that the unit can take', () => {
  const macAddress = 'a';
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airConditionerSlice] }]);
  const status = { ...firstStatus(airConditioners.room, macAddress), onOffStatus: '1', tempSel: '16' };
  const parameters = Object.fromEntries(
    Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }]),
  );
  const unit = { ...airConditioners.room.record, macAddress, lastShadow: { parameters } };
  store.dispatch(appliancesSlice.actions.storeAppliances([unit]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  store.dispatch(configSlice.actions.storeSmartGridOptions({ macAddress, toggleFeature: ToggleFeature.ENABLE }));
  drawOnce(store, <UnitTemperature macAddress={macAddress} state="COOLING" />);
  const { MINUS, PLUS } = TemperatureChange;
  expect([MINUS, PLUS].map((change) => !!shown.controls?.wayAround?.(change))).toEqual([false, true]);
  expect(shown.controls?.obstacleTo(MINUS)).not.toBe(shown.controls?.obstacleTo(PLUS));
});
