/*
 * Follows a heater's holiday from the command to the messages on the dashboard. In the first two
 * tests `setHoliday` sends the dates, the heater reports them back through the cloud, and
 * `announceHoliday` then notes the news from what was reported, so each step has to wait for the
 * one before. The last test needs no cloud: it fills a store of its own and checks when the
 * dashboard takes the holiday for over.
 */
import { createElement, type ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { isoDay } from '@/app/core/dates';
import { DAY_MS } from '@/app/core/durations';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { HolidayNews } from '../dashboard/HolidayNews';
import { holidayPopups, type HolidayFacts } from '../dashboard/holidayPopups';
import type { DuePopup } from '../../../components/DuePopup';
import { valuesOf } from '../model/heaterPhaseOf';
import { hpwhSlice } from '../state/hpwhSlice';
import { announceHoliday, modeBeforeHoliday, setHoliday } from './holiday/setHoliday';

// Draws the id of a popup that is due and nothing otherwise, so an empty drawing means that no
// popup is due. Vitest hoists this call above the imports, so `HolidayNews` gets the replacement.
vi.mock('../../../components/DuePopup', () => ({
  DuePopup: ({ popup, facts }: ComponentProps<typeof DuePopup<HolidayFacts>>) => (popup.isDue(facts) ? popup.id : null),
}));

const world = withCloud();
/**
 * These helpers are functions because the state is replaced with every change. A value kept from
 * an earlier call would be out of date.
 */
const state = () => world.store.getState();
const heater = () => world.applianceOf('HW');
const holiday = () => hpwhSlice.selectors.getHoliday(state(), heater().macAddress);
/**
 * A command shows in the reported values only after its way through the cloud, so this retries
 * until they match.
 */
const until = (expected: object) => vi.waitFor(() => expect(valuesOf(heater())).toMatchObject(expected));

test('after its holiday a heater returns to the mode and the temperature that it had before', async () => {
  const { macAddress } = heater();
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  // `setHoliday` returns without a word while the commands aren't loaded, so without this wait the
  // holiday would never be sent.
  await vi.waitFor(() => expect(appliancesSlice.selectors.getCommandsOf(state(), macAddress)).toBeDefined());
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  await world.control(`appliances/${macAddress}/status`, { machMode: '3', tempSel: '45', sterilizationStatus: '1' });
  await until({ machMode: '3', tempSel: '45' });

  const dates = { vacStartDate: '2090-07-01', vacEndDate: '2090-07-14' };
  world.store.dispatch(setHoliday(macAddress, { holiday: '1', ...dates, programName: '', tempSel: '' }));
  // Until its first day the heater stays as it is, and nobody waits for its mode.
  expect(appliancesSlice.selectors.getWishOf(state(), macAddress, 'machMode')).toBeUndefined();
  await until({ machMode: '3', ...dates });
  world.store.dispatch(announceHoliday(macAddress));
  // The heater reported sterilisation as on, so that is part of the news. Both dates are taken
  // from its report.
  expect(holiday()).toMatchObject({ sterilisation: true, endDay: true, start: '2090-07-01', end: '2090-07-14' });

  // When the dates change, the mode is still known.
  const later = { ...dates, vacEndDate: '2090-07-15' };
  // The mode is kept together with its dates, so it has to be read with the old ones before the
  // new ones replace them.
  const mode = await modeBeforeHoliday(macAddress, dates);
  world.store.dispatch(setHoliday(macAddress, { holiday: '1', ...later, ...mode }));
  await until(later);
  // Mode 3 was reported when the holiday was set, and its program was stored with the 45 degrees
  // of that time.
  expect(await modeBeforeHoliday(macAddress, later)).toEqual({ programName: 'PROGRAMS.HW.ELEC', tempSel: '45' });
  // These are the dates of a holiday that another phone has started since.
  expect(await modeBeforeHoliday(macAddress, dates)).toEqual({ programName: '', tempSel: '' });

  // It has begun, with less heat, and its dates change once more.
  const begun = { machMode: '4', tempSel: '35', vacStartDate: '2020-07-01' };
  await world.control(`appliances/${macAddress}/status`, begun);
  await until(begun);
  // The list of modes has none for the reported 4, so `setHoliday` stores the mode that it is
  // given. That keeps 45 as the temperature to return to, not the 35 of the holiday.
  const changed = { ...dates, vacStartDate: '2020-07-01' };
  world.store.dispatch(setHoliday(macAddress, { holiday: '1', ...changed, ...mode }));
  // The command has no temperature, which the dashboard would go on waiting for.
  expect(appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel')).toBeUndefined();

  const former = await modeBeforeHoliday(macAddress, changed);
  // Ending ignores the dates passed here and sends the fixed ones that stand for no holiday,
  // 2000-01-01 for both.
  world.store.dispatch(setHoliday(macAddress, { holiday: '0', ...later, ...former }));
  await until({ machMode: '3', tempSel: '45', vacStartDate: '2000-01-01', vacEndDate: '2000-01-01' });
  world.store.dispatch(announceHoliday(macAddress));
  // The last announcement noted 2090-07-01 as the first day. That hasn't come yet, so there is no
  // return to tell of.
  expect(holiday()).toMatchObject({ endDay: false, end: '' });

  // This phone's last holiday is long over, and another phone has set and ended one since.
  world.store.dispatch(hpwhSlice.actions.noteHoliday({ macAddress, news: { start: '2020-07-01' } }));
  // The noted start now lies in the past, but `endDay` is already false, so the thunk stops before
  // it looks at the start.
  world.store.dispatch(announceHoliday(macAddress));
  expect(holiday().endDay).toBe(false);
});

test('who ends a holiday before its first day isn’t welcomed, but told that it has switched the energy plan off', async () => {
  const { macAddress } = heater();
  const dates = { vacStartDate: '2090-07-01', vacEndDate: '2090-07-14' };
  const plan = { macAddress, applianceType: 'HW', provider: 'EDISON', toggleFeature: ToggleFeature.ENABLE };
  world.store.dispatch(configSlice.actions.storeSmartGridOptions(plan));
  world.store.dispatch(setHoliday(macAddress, { holiday: '1', ...dates, programName: '', tempSel: '' }));
  await until(dates);
  // `setHoliday` notes that there was a plan before it ends it. The news depends on that note, as
  // the plan itself is gone by now.
  await vi.waitFor(() => expect(configSlice.selectors.getSmartGridPlan(state(), macAddress)).toBeUndefined());
  world.store.dispatch(announceHoliday(macAddress));

  // The water has been made warmer since.
  await world.control(`appliances/${macAddress}/status`, { tempSel: '52' });
  await until({ machMode: '3', tempSel: '52' });
  // The heater is still in the mode that it is to return to, so its reported 52 degrees win over
  // the 45 remembered from before.
  world.store.dispatch(
    setHoliday(macAddress, { holiday: '0', ...dates, programName: 'PROGRAMS.HW.ELEC', tempSel: '45' }),
  );
  await until({ vacEndDate: '2000-01-01' });
  expect(valuesOf(heater())).toMatchObject({ machMode: '3', tempSel: '52' });
  world.store.dispatch(announceHoliday(macAddress));
  // The first day is still ahead, so `endDay` is true solely because an energy plan was ended.
  const facts = {
    lastDay: false,
    endDay: holiday().endDay,
    macAddress,
    sterilisation: false,
    isAway: false,
    isBack: true,
    hasBegun: false,
    endsTomorrow: false,
    lacksPlan: holiday().hasEndedPlan,
    dispatch: world.store.dispatch,
  };
  // Without the lost plan no popup may be due, which rules out a welcome.
  expect(holidayPopups.some(({ isDue }) => isDue({ ...facts, lacksPlan: false }))).toBe(false);
  const [popup, ...others] = holidayPopups.filter(({ isDue }) => isDue(facts));
  expect(others).toEqual([]);
  expect(popup?.content(facts)).toMatchObject({ description: expect.stringContaining('without plan') });
});

// The heater is in another mode two days after the first day. Live, that is enough to say that it
// is back, even with five days left. Stored values may be older than the holiday, so there the
// noted end has to be reached, as in the third case with 0 days.
test.each([
  // Stored before the first day, and before it was set.
  [false, 5, 5, false],
  [false, -9999, 5, false],
  [false, 0, 0, true],
  [true, 5, 5, true],
])('a heater in another mode (live: %s, reports %i days, set for %i) is back: %s', (isLive, reports, left, isOver) => {
  const store = createKuvStore();
  store.register(subsystems);
  const macAddress = 'a';
  const day = (days: number) => isoDay(Date.now() + days * DAY_MS);
  const status = { machMode: '3', vacStartDate: day(-2), vacEndDate: day(reports) };
  const parameters = Object.fromEntries(
    Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  const connectionStatus = { category: 'CONNECTED' } as const;
  const reported = { macAddress, applianceTypeName: 'HW', connectionStatus, lastShadow: { parameters } } as const;
  store.dispatch(appliancesSlice.actions.storeAppliances([reported]));
  const news = { endDay: true, start: status.vacStartDate, end: day(left) };
  // `endDay` marks the end as still to be told, and the noted end may differ from the reported
  // one, as in the second case.
  store.dispatch(hpwhSlice.actions.noteHoliday({ macAddress, news }));
  store.dispatch(isLive ? liveSlice.actions.setLive() : liveSlice.actions.setStale(Date.now()));
  expect(drawOnce(store, createElement(HolidayNews, { macAddress })) !== '').toBe(isOver);
});
