/*
 * Checks that the weekly and the global editor show the same warnings for water that is too hot or
 * too cool. Each case draws a real editor with a fresh store and searches the output for the
 * warning texts.
 */
import type { PropsWithChildren } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { AtwMachMode } from '@/appliances/model/machineModes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { GlobalScheduleEditor } from './global/GlobalScheduleEditor';
import { emptyForm } from './model/weeklyForm';
import { DaySlots } from './week/DaySlots';

// Its question before leaving needs a navigator.
vi.mock('./SchedulePage', () => ({ SchedulePage: ({ children }: PropsWithChildren) => children }));

const { storeAppliances, setActiveApplianceId } = appliancesSlice.actions;

// Gives the two keys known texts, by which `warningsOf` finds the warnings.
beforeEach(() => addTexts({ 'WH.TEMPERATURE.SCALDS': 'It scalds', 'WH.TEMPERATURE.GERMS': 'Germs grow' }));

function warningsOf(page: React.ReactElement) {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airToWaterSlice] }]);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'AW' }]));
  store.dispatch(setActiveApplianceId('a'));
  const drawn = drawOnce(store, page);
  // The result follows the order of this list, not that of the page.
  return ['It scalds', 'Germs grow'].filter((warning) => drawn.includes(warning));
}

// The hottest slot that will be saved decides. Type 2 saves Saturday's 60 °C; type 0 copies
// Monday's 48 °C to all days, so the warning is about germs instead.
test.each([
  [2, ['It scalds']],
  // Saturday's 60 °C won't be saved.
  [0, ['Germs grow']],
] as const)('a week of type %i warns of the temperatures that it sets', (weekType, warnings) => {
  const at = (temperature: number) => [{ start: '05:00', end: '07:00', temperature }];
  const form = { ...emptyForm, weekType, week: [48, 48, 48, 48, 48, 60, 48].map(at) };
  expect(warningsOf(<DaySlots form={form} isWaterTank onChange={() => undefined} />)).toEqual(warnings);
});

// Heating alone leaves the water as it is, so a stored 60 °C gives no warning there.
test.each([
  [AtwMachMode.HEAT_DHW, '60', ['It scalds']],
  [AtwMachMode.DHW, '45', ['Germs grow']],
  [AtwMachMode.HEAT, '60', []],
])('mode %s at %s °C for the whole heat pump warns as a weekly plan does', (machMode, tempSelDhw, warnings) => {
  // The period lies far ahead, so that the schedule isn't over when the test runs.
  const stored = {
    name: 'Winter',
    active: true,
    period: { startDate: '2099-03-01', endDate: '2099-03-14' },
    timeSlots: { startTime: '08:00', endTime: '20:00' },
    command: { machMode, tempSelDhw },
  };
  expect(warningsOf(<GlobalScheduleEditor stored={stored as never} />)).toEqual(warnings);
});
