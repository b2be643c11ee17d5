import { expect, onTestFinished, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';

import { heatPumps } from '@/appliances/catalogue/families/heatPumps';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../../energy/state/energySlice';

import { useTemperatureRange } from '../schedules/useTemperatureRange';
import { airToWaterSlice } from '../state/airToWaterSlice';
import texts from '../texts/en.json';
import { ModeAndPlans } from './ModeAndPlans';
import { PumpHero } from './PumpHero';

const { actions } = appliancesSlice;
const macAddress = 'a';

function open(values: Record<string, string> = {}) {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airToWaterSlice, energySlice] }]);
  const parameters = Object.fromEntries(
    Object.entries({ ...firstStatus(heatPumps.twoZones, macAddress), onOffStatus: '1', ...values }).map(
      ([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }],
    ),
  );
  store.dispatch(actions.storeAppliances([{ ...heatPumps.twoZones.record, macAddress, lastShadow: { parameters } }]));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  return store;
}

test.each([
  ['2026-01-09', 'Holiday until 10 January', 'Holiday until 10 January'],
  ['2026-01-10', 'Eco mode is on', undefined],
])('on %s the dashboard tells why it gets cold: %s', (day, inRow, inHero) => {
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

test('water is never offered the temperatures of rooms, also before the appliance has told its own', () => {
  const store = open();
  const lowest = (name: string) => valueOnce(store, () => useTemperatureRange(name)).min;
  expect(['sterilizationTempSel', 'tempSelSterilizationMode', 'tempSelDhw', 'tempSelZ1'].map(lowest)).toEqual([
    60, 60, 35, 10,
  ]);
});
