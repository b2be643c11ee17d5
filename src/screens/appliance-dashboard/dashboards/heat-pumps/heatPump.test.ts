/*
 * Runs the heat pump's slice against a test cloud, with faults, delays and a clock that the tests
 * control. The tests share one store and one pump and build on each other: the rooms renamed in
 * the first and the schedule renamed to "Warm nights" are expected further down, so their order
 * matters. Changes go out through sendChange, which tells whether they were accepted, while reads
 * are polled from the store. Calls to httpClients play a second phone, because they bypass the
 * store.
 */
import type { Action } from '@reduxjs/toolkit';
import { lastValueFrom } from 'rxjs';
import { beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { editedParts } from '@/scheduling/model/editedParts';
import type { GlobalSchedule, WeeklySchedule } from '@/services/model/records/heatPump';
import { scheduledRooms } from './schedules/model/scheduledRooms';
import { setAwParameters } from './setAwParameters';
import { airToWaterSlice, type ScheduleChange, type SuspendedSchedule } from './state/airToWaterSlice';

const world = withCloud();
const { actions, selectors } = airToWaterSlice;
const state = () => world.store.getState();
const dispatch = ((action: never) => world.store.dispatch(action)) as AppDispatch;
const { control } = world;
/**
 * Repeats a read every 20 ms until the expectation holds, for changes that reach the store only
 * after an answer.
 */
const soon = <Value>(read: () => Value) => expect.poll(read, { interval: 20 });

const open = (macAddress: string) => dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
/** Whether the service has accepted it. */
const change = (action: Action) => world.store.dispatch(sendChange(action));
const names = () => selectors.getSchedules(state()).map(({ name }) => name);
const rooms = () => selectors.getZones(state())?.zone1?.rooms.map(({ roomName }) => roomName);

/**
 * Set in beforeAll, so it may be read only inside a test or a function that a test calls.
 */
let pump = '';
const value = (name: ParameterName) =>
  appliancesSlice.selectors.getAppliance(state(), pump)?.lastShadow?.parameters?.[name]?.parNewVal;

const water = (name: string, temperature: number): WeeklySchedule => ({
  name,
  active: true,
  isWaterTank: true,
  timezone: 'UTC',
  days: [{ day: 'Monday', timeSlots: [{ startTime: '06:00', endTime: '08:00', temperature }] }],
});

// Opening the pump loads its zones. The tests below count on both rooms being there.
beforeAll(async () => {
  pump = world.applianceOf('AW').macAddress;
  open(pump);
  await vi.waitFor(() => expect(rooms()).toEqual(['Living room', 'Kitchen']));
});

test('a room gets its new name after the cloud has confirmed it, whatever becomes of another one', async () => {
  const rename = (roomId: string, roomName: string) =>
    change(actions.updateRoom({ zone: '1', roomId, roomName, category: 'KITCHEN' }));
  // Only the path of room 2 fails. The two renames run at once, so this also shows that the
  // failure of one doesn't undo or block the other.
  await control('faults', { path: 'rooms/2', status: 500 });
  expect(await Promise.all([rename('2', 'Galley'), rename('1', 'Lounge')])).toEqual([false, true]);
  // The refused name never shows: room 2 is still the Kitchen until a later attempt succeeds.
  expect(rooms()).toEqual(['Lounge', 'Kitchen']);
  expect(await rename('2', 'Pantry')).toBe(true);
  expect(rooms()).toEqual(['Lounge', 'Pantry']);
});

test('schedules that are deleted in quick succession are all gone', async () => {
  await change(actions.insertAtwSchedule(water('Mornings', 50)));
  dispatch(actions.insertAtwSchedule(water('Evenings', 45)));
  await soon(names).toEqual(expect.arrayContaining(['Mornings', 'Evenings']));
  const own = selectors.getSchedules(state()).filter(({ name }) => name === 'Mornings' || name === 'Evenings');
  // Nothing is awaited between the deletions, so the second starts while the first is still under
  // way.
  for (const { SK = '' } of own) dispatch(actions.deleteAtwSchedule({ SK }));
  // The names are checked one at a time. A single check for both would pass as soon as either was
  // gone.
  await soon(names).not.toEqual(expect.arrayContaining(['Mornings']));
  await soon(names).not.toEqual(expect.arrayContaining(['Evenings']));
});

test('what another phone has changed in a schedule for the whole pump stays, and a lost answer is asked about', async () => {
  const winter: GlobalSchedule = {
    name: 'Winter',
    active: true,
    timezone: 'UTC',
    period: { startDate: '2030-12-01', endDate: '2031-02-28' },
    command: { machMode: '2' },
    timeSlots: { startTime: '06:00', endTime: '08:00' },
  };
  await change(actions.insertAtwSchedule(winter));
  const stored = () => selectors.getSchedules(state()).find(({ name }) => name === 'Winter');
  await soon(stored).toBeDefined();
  const { SK = '' } = stored()!;
  // The other phone has switched the schedule off and moved its start from 06:00 to 05:00.
  const other = { ...winter, SK, active: false, timeSlots: { startTime: '05:00', endTime: '08:00' } };
  const asMadeElsewhere = { ...other, timezone: undefined, macAddress: pump };
  // This goes straight to the service, so the store still holds the schedule as it was made here.
  await lastValueFrom(httpClients.cronMicroservice.updateATWSchedule(asMadeElsewhere));
  const shown: GlobalSchedule = { ...winter, command: { machMode: '1' } };
  // Only the command differs between what is shown and what it was before, so only the mode may
  // change. The result has mode 1 from here, but the start at 05:00 and the switched-off state
  // from the other phone.
  expect(await change(actions.changeAtwSchedule({ SK, parts: editedParts(shown, winter), shown }))).toBe(true);
  expect(stored()).toMatchObject({ ...other, command: shown.command });

  await control('faults', { path: 'air-to-water/schedule', isChange: true, answer: 'cut' });
  // The answer is cut off, so the outcome is neither true nor false but null. The schedule
  // disappears later, once the store has learned that the deletion did go through.
  expect(await change(actions.deleteAtwSchedule({ SK }))).toBeNull();
  await vi.waitFor(() => expect(stored()).toBeUndefined(), { timeout: 5000 });
});

test('the heat pump changes its mode, and warms the water when the time of a schedule comes', async () => {
  dispatch(setAwParameters({ machMode: '1', onOffStatus: '1' }, 'startProgram'));
  await soon(() => [value('machMode'), value('workingMode')]).toEqual(['1', '1']);
  dispatch(actions.insertAtwSchedule(water('Mondays', 58)));
  await soon(names).toContain('Mondays');
  // Moves the clock on by 10080 minutes, a whole week. Monday at 06:00 falls within it on whatever
  // day the test runs, and the schedule then sets the water to 58.
  await control('clock', { minutes: 7 * 24 * 60 });
  await vi.waitFor(() => expect(value('tempSelDhw')).toBe('58'));
});

test('another heat pump shows nothing of this one, not even by a late answer', async () => {
  const { macAddress } = await control('appliances', { email: world.cloud.email, model: 'AW-oneZone' });
  // The answer takes 300 ms, so it's still on its way when the other heat pump is opened.
  await control('faults', { path: 'air-to-water/schedule', delayMs: 300 });
  dispatch(actions.retrieveAtwSchedule());
  open(macAddress);
  await soon(() => selectors.getOwner(state())).toBe(macAddress);
  // Waits twice as long as the delay, so that the late answer has arrived before the names are
  // checked.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(names()).toEqual([]);
  open(pump);
  // An editor that was open below would save a schedule without them.
  expect(rooms()).toEqual(['Lounge', 'Pantry']);
});

test('who opens another appliance early still gets the room’s new schedule and temperature', async () => {
  dispatch(actions.retrieveAtwSchedule());
  await soon(names).toContain('Cool nights');
  const nights = selectors.getSchedules(state()).find(({ name }) => name === 'Cool nights')!;
  const { macAddress } = await control('appliances', { email: world.cloud.email, model: 'AW-oneZone' });
  open(macAddress);
  // The other appliance is active by now, so the pump has to be named for the temperature to reach
  // it.
  dispatch(setAwParameters({ tempSelTempCon3: '22.5' }, undefined, pump));
  expect(await change(actions.updateAtwSchedule({ ...nights, name: 'Warm nights' }))).toBe(true);
  await soon(() => value('tempSelTempCon3')).toBe('22.5');
  open(pump);
  dispatch(actions.retrieveAtwSchedule());
  await soon(names).toContain('Warm nights');

  // What can't be read is switched off as it's known.
  await control('faults', { path: 'air-to-water/schedule', status: 500, delayMs: 200 });
  const switching = change(actions.changeAtwSchedule({ SK: nights.SK, active: false }));
  // The appliance is changed while the request is still running, and the change must succeed all
  // the same.
  open(macAddress);
  expect(await switching).toBe(true);
  open(pump);
});

test('rooms that two phones bring back at once both follow their schedule again', async () => {
  dispatch(actions.retrieveAtwSchedule());
  await soon(names).toContain('Warm nights');
  await soon(rooms).toHaveLength(2);
  const zones = selectors.getZones(state())!;
  const paused = selectors.getSchedules(state()).find(({ name }) => name === 'Warm nights') as WeeklySchedule;
  const service = httpClients.cronMicroservice;
  // The other phone has brought back only the first room of zone 1, so the stored schedule is
  // active for that room alone.
  const living = { zone1: { ...zones.zone1!, rooms: zones.zone1!.rooms.slice(0, 1) } };
  await lastValueFrom(
    service.updateATWSchedule({ ...paused, name: 'Cosy', active: true, zones: [living], macAddress: pump }),
  );

  // This phone brings back room 3 and doesn't know of the other's change. Both rooms, 1 and 3,
  // must be in the schedule afterwards.
  const back = { SK: paused.SK, macAddress: pump, joining: '3', zones, along: [] };
  const send = (changed: ScheduleChange) => change(actions.changeAtwSchedule(changed));
  expect(await send(back)).toBe(true);
  // An editor that was opened before.
  const edited = { name: 'Mild' };
  // The editor still shows the paused schedule without the returned rooms. Only the name is passed
  // as edited, so the rooms and the active state must survive.
  expect(await send({ SK: paused.SK, macAddress: pump, edited, shown: { ...paused, ...edited } })).toBe(true);
  const { scheduling } = (await lastValueFrom(service.getAirToWaterSchedule(pump))).data;
  // Read from the service and not from the store, so it shows what was really saved.
  const stored = scheduling.find(({ SK }) => SK === paused.SK) as WeeklySchedule;
  expect([stored.name, stored.active, ...scheduledRooms(stored)]).toEqual(['Mild', true, '1', '3']);

  // Neither a failing service nor an SK that no schedule has may be taken for success.
  await control('faults', { path: 'air-to-water/schedule', status: 500 });
  expect(await send(back)).toBe(false);
  expect(await send({ ...back, SK: 'deleted' })).toBe(false);
});

test('a suspended schedule is still there after a sign-out, for its person and its heat pump', async () => {
  const entry: SuspendedSchedule = {
    ...water('Nights', 18),
    idRoom: '3',
    idZone: '2',
    deleteAt: '2026-12-01T08:00:00Z',
  };
  // The suspended schedules belong to a heat pump, so the slice must have the right owner before
  // they are stored.
  await soon(() => selectors.getOwner(state())).toBe(pump);
  // The last one counts, though the first may still be on its way to the storage.
  for (const entries of [[], [entry]]) dispatch(actions.storeSchedulesManuals(entries));
  await world.store.dispatch(leaveSession());
  // Signing out empties the state, so what is read after the next sign-in must come from the
  // storage.
  expect(selectors.getSchedulesManuals(state())).toEqual([]);
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  // The entries come back only after the same person has signed in and the same heat pump is open
  // again.
  open(pump);
  await soon(() => selectors.getSchedulesManuals(state())).toEqual([entry]);
});
