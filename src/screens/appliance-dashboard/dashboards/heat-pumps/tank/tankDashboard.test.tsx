/*
 * Draws the tank's screens, and two of the water heaters' for comparison, against a real store
 * with one open appliance. Each test dispatches definitions, parameters or a scenario and then
 * draws again, looking for a text or test ID in the result. Page frames that would get in the way
 * are replaced, so what is drawn is the content itself.
 */
import { NavigationContext } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import type { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import type { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { waterTanks } from '@/appliances/catalogue/families/heatPumps';
import { heatPumpWaterHeaters, waterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../../energy/state/energySlice';
import { ElecWHModeSettingsScreen } from '../../water-heaters/electric/ElecWHModeSettingsScreen';
import { ModeSettingsScreen } from '../../water-heaters/heat-pump/ModeSettingsScreen';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { useKnown } from '../useKnown';
import { DHWManagementScreen } from './DHWManagementScreen';
import { DomesticWaterTankModesScreen } from './DomesticWaterTankModesScreen';
import { SterilizeDHWScreen } from './SterilizeDHWScreen';
import { TankDashboard } from './TankDashboard';
import { TargetTemperature } from './TargetTemperature';

// The tour and a page's buttons can only be drawn in a browser.
vi.mock('./WtTutorial', () => ({ WtTutorial: () => null }));
// The frames are reduced to their children, which leaves the rows and notes to be searched.
vi.mock('@/_shared/design-system/components/page/PageFrame', () => ({
  PageFrame: ({ children }: ComponentProps<typeof PageFrame>) => children,
}));
vi.mock('@/_shared/blocks/draft-page/DraftPage', () => ({
  DraftPage: ({ children }: PropsWithChildren) => children,
}));
// Returning the problem as the drawn text lets a test compare the whole output with a text key.
// The first row of the first section must be the switch, as it's the one set to '1'.
vi.mock('@/_shared/blocks/settings-page/SettingsPage', () => ({
  /** Tells why the first switch can't be switched on. */
  SettingsPage: ({ sections, saved, problemOf }: ComponentProps<typeof SettingsPage>) =>
    problemOf?.({ ...saved, [sections[0]!.rows[0]!.name]: '1' }),
}));

/**
 * The dashboard asks whether it's focused, which needs isFocused and an addListener that returns a
 * function for unsubscribing.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

/** An app with an open tank or water heater whose definitions aren't loaded yet. */
function openTank({ record } = waterTanks.tank) {
  // The slices have to be registered before the appliance is stored, and the appliance gets the
  // address 'a' that the tests use in their later dispatches.
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airToWaterSlice, energySlice] }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([{ ...record, macAddress: 'a' }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  return store;
}

test('before its definitions have come, no setting of a tank is ruled out', () => {
  const store = openTank();
  // A function rather than a value, so that each call reads the store as it is by then.
  const known = () => valueOnce(store, () => useKnown(['turboDuration']));
  expect(known()).toEqual(['turboDuration']);
  // Definitions that have come but are empty differ from none at all: now the setting is known to
  // be missing and is filtered out.
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'a', commands: {} }));
  expect(known()).toEqual([]);
});

test('a tank isn’t disinfected at an unknown time, also if its definitions name neither day nor time', () => {
  const store = openTank();
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'a', commands: {} }));
  // No parameter was stored, so both day and time are unknown. The day is checked first, which is
  // why its text is the one expected.
  expect(drawOnce(store, <SterilizeDHWScreen />)).toBe('ATW.STERILIZATION.DAY_MISSING');
});

test.each([
  ['tank’s dashboard', waterTanks.tank, TargetTemperature, 'Dhw'],
  ['tank’s page', waterTanks.tank, DHWManagementScreen, 'Dhw'],
  ['water heater’s page', waterHeaters.ub9, ElecWHModeSettingsScreen, ''],
  ['heat-pump water heater’s page', heatPumpWaterHeaters.r9, ModeSettingsScreen, ''],
])('a %s warns of scalding water also while it’s still hotter than its new goal', (_, model, Page, water) => {
  addTexts({ 'WH.TEMPERATURE.SCALDS': 'Can scald' });
  const store = openTank(model);
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'a', commands: commandsOf(model) }));
  // The goal stays at 45 in both calls, so only the measured temperature can bring up the warning.
  // For 'Dhw' the names become tempSelDhw and tempDhw.
  const warns = (temperature: string) => {
    const values = { machMode: '1', [`tempSel${water}`]: '45', [`temp${water}`]: temperature };
    const data = Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
    );
    store.dispatch(appliancesSlice.actions.updateShadow({ macAddress: 'a', data }));
    return drawOnce(store, <Page />).includes('Can scald');
  };
  // The order matters: the second call shows that the warning goes away once the water has cooled
  // from 70 to its goal.
  expect([warns('70'), warns('45')]).toEqual([true, false]);
});

test('a tank leads to the solar scenario that a change by hand has ended, so that it can be switched on again', () => {
  const store = openTank();
  const hasLink = () =>
    drawOnce(
      store,
      <NavigationContext value={navigation}>
        <TankDashboard macAddress="a" />
      </NavigationContext>,
    ).includes('data-testid="smart-energy"');
  // As long as no scenario is stored there is nothing to lead to.
  expect(hasLink()).toBe(false);
  // An ended scenario is still a stored one, and that alone has to bring the link back, although
  // isActive is false.
  store.dispatch(energySlice.actions.setCurrentScenario({ isActive: false } as never));
  expect(hasLink()).toBe(true);
});

test('after a holiday the settings for hot water don’t call it on', () => {
  addTexts({ 'GLOBALS.GENERAL.ON': 'Is on' });
  const store = openTank();
  // holidayMode stays '1' and the start is the same in both calls, so only the end decides. This
  // catches a screen that trusts the switch without looking at the period.
  const isOn = (endTimeHolidayMode: string) => {
    const values = { holidayMode: '1', startTimeHolidayMode: '2026-01-08', endTimeHolidayMode };
    const data = Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
    );
    store.dispatch(appliancesSlice.actions.updateShadow({ macAddress: 'a', data }));
    return drawOnce(store, <DomesticWaterTankModesScreen />).includes('Is on');
  };
  expect([isOn('2999-01-10'), isOn('2026-01-10')]).toEqual([true, false]);
});
