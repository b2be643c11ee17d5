/*
 * Checks when UnitTemperature shows its controls, which temperature it shows and which steps it
 * holds back. The controls are mocked with components that only record their props in shown. Each
 * test fills a real store through storeWith, draws once and then reads the recorded props.
 */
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
import { energySlice } from '../../../energy/state/energySlice';
import { TemperatureChange } from '../model/acStates';
import type { SetTemperature, TemperatureControls } from './TemperatureControls';
import { UnitTemperature } from './UnitTemperature';

/**
 * Hoisted together with vi.mock, so it exists before the factory of the mocked module runs. The
 * tests share it, and its values stay until they are overwritten.
 */
const shown = vi.hoisted(() => ({
  controls: undefined as ComponentProps<typeof TemperatureControls> | undefined,
  temperature: undefined as string | undefined,
}));
vi.mock('./TemperatureControls', () => ({
  SetTemperature({ value }: ComponentProps<typeof SetTemperature>) {
    shown.temperature = value;
    return null;
  },
  TemperatureControls(controls: ComponentProps<typeof TemperatureControls>) {
    shown.controls = controls;
    // The children have to be returned, or the temperature inside the controls would never be
    // drawn and recorded.
    return controls.children;
  },
}));

const macAddress = 'a';

function storeWith(model: keyof typeof airConditioners, changes: Record<string, string>) {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airConditionerSlice, energySlice] }]);
  // The changes are spread last, so they win over the values of the first status.
  const status = { ...firstStatus(airConditioners[model], macAddress), ...changes };
  // Wraps each plain value in the form that the shadow holds: tempSel '24' becomes { parNewVal:
  // '24', lastUpdate }.
  const parameters = Object.fromEntries(
    Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }]),
  );
  const unit = { ...airConditioners[model].record, macAddress, lastShadow: { parameters } };
  store.dispatch(appliancesSlice.actions.storeAppliances([unit]));
  // UnitTemperature reads the definition of tempSel without an address, from the active appliance,
  // so the unit has to be made active too.
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  return store;
}

test('a unit that only purifies has no temperature to set', () => {
  const controlsWith = (machMode: string) => {
    // A component that returns null records nothing, so without this the controls of the previous
    // call would still be there.
    shown.controls = undefined;
    const store = storeWith('room', { onOffStatus: '1', healthMode: '1', machMode });
    drawOnce(store, <UnitTemperature macAddress={macAddress} state="PURIFYING" />);
    return shown.controls;
  };
  // Both units are in the state PURIFYING. With machMode '6' nothing is drawn, with '1' the
  // controls are, so the mode makes the difference.
  expect([controlsWith('6'), controlsWith('1')]).toEqual([undefined, expect.anything()]);
});

test('a cassette unit that its group will start says at which temperature', () => {
  const store = storeWith('cassette', { onOffStatus: '0', tempSel: '24' });
  store.dispatch(appliancesSlice.actions.storeAppliancesGroup([{ id: 'g', name: 'Shop', appliances: [macAddress] }]));
  // Runs on all seven days, so a next start exists whenever the test is run.
  const daily = { isActive: true, frequency: 'daily', days: [0, 1, 2, 3, 4, 5, 6], start: '07:00' };
  const scheduledGroupPrograms = [{ ...daily, groupId: 'g', command: { programName: 'COOL', tempSel: '21' } }];
  store.dispatch(
    airConditionerSlice.actions.storeAllGroupSchedules({ groupId: 'g', schedules: { scheduledGroupPrograms } }),
  );
  drawOnce(store, <UnitTemperature macAddress={macAddress} state="SCHEDULED" />);
  // The group's command sets 21 and the unit itself still has 24. The value of the coming start is
  // the one to show.
  expect(shown.temperature).toBe('21');
});

test('an energy plan is only ended for a temperature that the unit can take', () => {
  const store = storeWith('room', { onOffStatus: '1', tempSel: '16' });
  store.dispatch(configSlice.actions.storeSmartGridOptions({ macAddress, toggleFeature: ToggleFeature.ENABLE }));
  drawOnce(store, <UnitTemperature macAddress={macAddress} state="COOLING" />);
  const { MINUS, PLUS } = TemperatureChange;
  // At 16 there is no lower value to step to, so MINUS meets a limit that ending the plan wouldn't
  // lift. PLUS is held back by the plan alone and therefore has a way around.
  expect([MINUS, PLUS].map((change) => !!shown.controls?.wayAround?.(change))).toEqual([false, true]);
  expect(shown.controls?.obstacleTo(MINUS)).not.toBe(shown.controls?.obstacleTo(PLUS));
});
