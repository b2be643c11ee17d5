/*
 * Checks what the heat pump's dashboard and its hooks make of given parameters, zones and errors.
 * Each test fills a fresh store, mostly through open, then draws a component to a string or reads
 * a hook once and compares the outcome. No cloud is involved: zones, faults and the forecast are
 * dispatched straight into the slices.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';

import { heatPumps } from '@/appliances/catalogue/families/heatPumps';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { energySlice } from '../../energy/state/energySlice';

import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { useRunningMode } from '../modes/useRunningMode';
import { Hindrance } from '../thermostats/PlaceNotice';
import { useTemperatureRange } from '../schedules/useTemperatureRange';
import { airToWaterSlice } from '../state/airToWaterSlice';
import texts from '../texts/en.json';
import { HeatPumpDashboard } from './HeatPumpDashboard';
import { ModeAndPlans } from './ModeAndPlans';
import { PumpHero } from './PumpHero';
import { Temperatures } from './Temperatures';

// The tour can only be drawn in a browser.
vi.mock('./AwTutorial', () => ({ AwTutorial: () => null }));

const { actions } = appliancesSlice;
const macAddress = 'a';
/**
 * These serve as the ends of the text keys and as the texts themselves, so that a test can tell
 * which reason was drawn.
 */
const reasons = ['PUMP_OFF', 'NOT_ROOMS', 'NOT_WATER'];

/**
 * Gives a store with one connected heat pump with two zones, which is active and switched on. The
 * values passed in are spread last, so they override the first status and even onOffStatus.
 */
function open(values: Record<string, string> = {}) {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  // The slices of the heat pump and of energy are registered on top of those of the subsystems,
  // because the components drawn here read them.
  store.register([{ name: 'test', slices: [airToWaterSlice, energySlice] }]);
  const parameters = Object.fromEntries(
    Object.entries({ ...firstStatus(heatPumps.twoZones, macAddress), onOffStatus: '1', ...values }).map(
      ([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }],
    ),
  );
  store.dispatch(
    actions.storeAppliances([
      {
        ...heatPumps.twoZones.record,
        macAddress,
        connectionStatus: { category: 'CONNECTED' },
        lastShadow: { parameters },
      },
    ]),
  );
  // Hooks that are called without an address read the active appliance, so the tests need one.
  store.dispatch(actions.setActiveApplianceId(macAddress));
  return store;
}

// The holiday ends on 10 January. At noon on the 9th both the row and the hero tell of it. At noon
// on the 10th it's over, so the row tells of the eco mode, which runs from 08:00 to 20:00, and the
// hero no longer mentions a holiday.
test.each([
  ['2026-01-09', 'Holiday until 10 January', 'Holiday until 10 January'],
  ['2026-01-10', 'Eco mode is on', undefined],
])('on %s the dashboard tells why it gets cold: %s', (day, inRow, inHero) => {
  // Only the date is faked, so real timers keep running. The time has no zone and is therefore
  // local, which keeps the day the same wherever the test runs.
  vi.useFakeTimers({ now: new Date(`${day}T12:00`), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  addTexts(texts);
  const store = open({
    holidayMode: '1',
    startTimeHolidayMode: '2026-01-08',
    endTimeHolidayMode: '2026-01-10',
    ecoMode: '1',
    startTimeEcoMode: '08:00',
    endTimeEcoMode: '20:00',
  });
  expect(drawOnce(store, <ModeAndPlans />)).toContain(inRow);
  const hero = drawOnce(store, <PumpHero macAddress={macAddress} />);
  expect(hero.includes('Holiday')).toBe(inHero !== undefined);
});

const unnamed = { zoneName: '', rooms: [] };
const one = { zone1: { id: 1, ...unnamed } };
const two = { ...one, zone2: { id: 2, ...unnamed } };
const withRoom = { ...two, zone2: { ...two.zone2, rooms: [{ id: 3, roomName: '', category: '' }] } };
const otherWord = { configSetup: 'TWO_ZONES' };

// The columns are the attributes, the zones that the service names, the parameters that are
// reported, and the outcome. With an unknown configSetup, a zone 2 that doesn't report a
// temperature is left out if zone 1 does, unless zone 2 has a room or a type. A known configSetup
// such as ZONE1_ZONE2 keeps both zones, in capitals too.
test.each([
  [otherWord, undefined, '', 'pump: '],
  [otherWord, {}, '', 'tank: '],
  [otherWord, one, '', 'pump: 1'],
  [otherWord, two, '', 'pump: 1,2'],
  [otherWord, two, 'tempZ1', 'pump: 1'],
  [otherWord, withRoom, 'tempZ1', 'pump: 1,2'],
  [{ ...otherWord, zone2Type: 'CENTRAL' }, two, 'tempZ1', 'pump: 1,2'],
  [{}, two, 'tempZ1', 'pump: 1'],
  [{}, two, 'tempZ1 tempZ2', 'pump: 1,2'],
  [{ configSetup: '' }, {}, '', 'tank: '],
  [{ configSetup: 'ZONE1_ZONE2' }, two, 'tempZ1', 'pump: 1,2'],
  [{ configSetup: 'dhw' }, undefined, 'tempZ1', 'tank: '],
])('one with %j that names the zones %j and reports "%s" is a %s', (attributes, zones, reported, expected) => {
  const store = open();
  // Each name becomes a parameter with the value 20: "tempZ1 tempZ2" makes both zones report.
  const measured = reported.split(' ').map((name) => [name, { parNewVal: '20', lastUpdate: '' }]);
  const lastShadow = { parameters: Object.fromEntries(measured) };
  // This appliance is stored without a first status, so that it reports nothing but what the row
  // of the table lists.
  store.dispatch(actions.storeAppliances([{ macAddress: 'b', applianceTypeName: 'AW', attributes, lastShadow }]));
  store.dispatch(actions.setActiveApplianceId('b'));
  store.dispatch(airToWaterSlice.actions.storeZones(zones));
  const { isTank, checkConfigSetup } = valueOnce(store, useConfigSetupChecker);
  const { zonesArray = [] } = valueOnce(store, () => useAtwZoneRooms());
  expect(`${isTank ? 'tank' : 'pump'}: ${zonesArray.map(({ id }) => id).join()}`).toBe(expected);
  // A schedule for the whole heat pump sets the same zones.
  expect(['ZONE1', 'ZONES'].filter(checkConfigSetup)).toHaveLength(zonesArray.length);
});

// A zone with a roomController shows no target of its own, so one "Set to 21" is left of two.
// CENTRAL is treated like mainController here and keeps both.
test.each([
  ['mainController', 2],
  ['roomController', 1],
  // In another cloud's words.
  ['CENTRAL', 2],
])('of two zones, the second a %s, %i have a target', (zone2Type, targets) => {
  addTexts(texts);
  // The water's target differs from the zones' 21, so its card isn't counted among the matches.
  const store = open({ tempSelZ1: '21', tempSelZ2: '21', tempSelDhw: '48' });
  const [pump] = Object.values(appliancesSlice.selectors.getAppliances(store.getState()));
  const attributes = { configSetup: 'zone1_zone2', zone1Type: 'mainController', zone2Type };
  store.dispatch(actions.storeAppliances([{ ...pump!, attributes }]));
  store.dispatch(airToWaterSlice.actions.storeZones(withRoom));
  const page = drawOnce(store, <Temperatures macAddress={macAddress} isOld={false} withoutZones={false} />);
  expect(page.match(/Set to 21/g)).toHaveLength(targets);
});

// The lower limits have to hold by default: 60 for both names of the sterilization, 35 for hot
// water and 10 for a zone.
test('water is never offered the temperatures of rooms, also before the appliance has told its own', () => {
  const store = open();
  const lowest = (name: string) => valueOnce(store, () => useTemperatureRange(name)).min;
  expect(['sterilizationTempSel', 'tempSelSterilizationMode', 'tempSelDhw', 'tempSelZ1'].map(lowest)).toEqual([
    60, 60, 35, 10,
  ]);
});

// The heat pump itself reports the errors value 00 throughout. Only the error log changes between
// the two drawings, so the alert can come from nowhere else.
test('a fault that only the service knows of is told, such as a thermostat’s', () => {
  addTexts(texts);
  const store = open({ errors: '00' });
  // The page is drawn anew at each call, since a drawing is a string that doesn't follow the
  // store.
  const faults = () =>
    drawOnce(store, <HeatPumpDashboard macAddress={macAddress} />).includes('Battery of the thermostat');
  expect(faults()).toBe(false);
  const fault = { createdAt: '2026-01-01T08:00:00Z', errorCode: 'E7', title: 'Battery of the thermostat' };
  store.dispatch(airToWaterSlice.actions.storeErrorLog({ currentError: [fault] }));
  expect(faults()).toBe(true);
});

// The expected text is what the pump is doing, followed by the reason. Mode 3 leaves the rooms out
// and mode 2 the water, while mode 8 serves both and gives no notice. Being switched off comes
// before the mode: with mode 2 the water then gets PUMP_OFF instead of NOT_WATER.
test.each([
  ['room', { machMode: '3' }, 'Hot water NOT_ROOMS'],
  ['room', { machMode: '8' }, ''],
  ['Dhw', { machMode: '2' }, 'Heating NOT_WATER'],
  ['Dhw', { machMode: '2', onOffStatus: '0' }, 'Switched off PUMP_OFF'],
  ['Dhw', { machMode: '8' }, ''],
  // Not reported, or one that the app doesn't know.
  ['Dhw', { machMode: '' }, ''],
  ['Dhw', { machMode: '12' }, ''],
] as const)('a target for %s with %j tells why it isn’t reached: %s', (place, values, expected) => {
  addTexts({ ...texts, ...Object.fromEntries(reasons.map((name) => [`ATW.THERMOSTAT_TEMP_SEL.${name}`, name])) });
  const page = drawOnce(open(values), <Hindrance place={place} />);
  // Takes the texts between the tags and joins the first two. A page without a notice gives an
  // empty string.
  expect(
    [...page.matchAll(/>([^<>]+)</g)]
      .map(([, text]) => text)
      .slice(0, 2)
      .join(' '),
  ).toBe(expected);
});

/** What is asked if cooling is chosen as soon as the page is drawn. */
function questionBeforeCooling(store: ReturnType<typeof open>) {
  // Choosing happens during rendering, because the page is drawn only once and no effect or tap
  // could be awaited.
  function Cool() {
    const { choose, question } = useRunningMode();
    // Once there is a question, nothing more is chosen. Without this check each render would
    // choose again.
    if (!question) choose('1');
    return question;
  }
  // No navigator is drawn here, so the route is supplied by hand.
  return drawOnce(
    store,
    <NavigationRouteContext value={{ key: 'a', name: 'HeatPumpModes' }}>
      <Cool />
    </NavigationRouteContext>,
  );
}

// The pump's own outdoor temperature is left blank, which leaves the forecast as the only source
// for the question.
test('cooling in winter is questioned, also if only the forecast tells how cold it is', () => {
  const store = open({ machMode: '2', tempOutdoor: '' });
  store.dispatch(
    utilsSlice.actions.setWeatherForecast({ macAddress, response: { list: [{ main: { temp: 275 } }] } as never }),
  );
  expect(questionBeforeCooling(store)).toBe('COOL_IN_WINTER');
});

// At 25 outdoors the question about winter doesn't come up. No schedules have been stored, so the
// question must not depend on their having been read.
test('the rooms’ schedules are asked about before cooling, also if it’s chosen before they have been read', () => {
  expect(questionBeforeCooling(open({ machMode: '2', tempOutdoor: '25' }))).toBe('SCHEDULES');
});
