/*
 * Exercises schedules from the dispatched action to the commands that appliances accept, against a
 * simulated cloud. Its clock can be moved, its answers held back and its requests made to fail or
 * wait. A typical case opens an appliance, sends actions through `change`, skips some hours with
 * `during` and compares the store with the accepted commands. The store and the cloud are created
 * once for the file, so cases delete much of what they add and allow for late answers from earlier
 * ones. Calls straight to the service clients play the part of another phone, as they bypass the
 * store.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom, lastValueFrom, map } from 'rxjs';
import { beforeAll, expect, test, vi } from 'vitest';
import { holdBack } from '../../cloud/test/holdBack';
import { withCloud } from '../../cloud/test/withCloud';
import { timeOfDay, weekdayOf, WEEKDAYS } from '@/app/core/dates';
import { sendChange } from '@/app/frame/sendChange';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { CronMicroservice } from '@/services/clients/CronMicroservice';
import { httpClients } from '@/services/httpClients';
import { freshForm } from './forms/model/loadForm';
import { groupScheduleOfForm } from './model/acPayloads';
import { AcFrequency, WhFrequency } from './model/frequency';
import { withOffset } from './scheduleRequests';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { storeAcSchedules } from './state/storeSchedules';
import { useScheduleChange } from './useScheduleChange';

// This zone has no daylight saving time, and its date often differs from that in UTC.
beforeAll(() => void vi.stubEnv('TZ', 'Pacific/Honolulu'));

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = scheduleSlice;
const { actions: climate, selectors: ofClimate } = airConditionerSlice;

const { control } = world;

const macsOf = (type: string) =>
  Object.values(appliancesSlice.selectors.getAppliances(state()))
    .filter(({ applianceTypeName }) => applianceTypeName === type)
    .map(({ macAddress }) => macAddress);

/**
 * Only makes the appliance active, without waiting for an answer, so what shows right afterwards
 * comes from the cache. Use `open` where the cloud's current list matters.
 */
const turnTo = (id: string) => world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(id));

async function open(id = '') {
  turnTo(id);
  world.store.dispatch(actions.readSchedules(id));
  // A reading that fails never becomes 'read', so the wait runs out and the test fails here
  // instead of going on with an old list.
  await vi.waitFor(() => expect(selectors.getReadingOf(state(), id)).toBe('read'));
  return id;
}

/**
 * Resolves once the outcome of the change is known. Pass false where a refusal is expected;
 * otherwise a refused change fails the test.
 */
async function change(action: Action, isAccepted = true) {
  expect(await world.store.dispatch(sendChange(action))).toBe(isAccepted);
}

type Received = {
  macAddress: string;
  answer: string;
  command: { programName?: string; commandName: string; parameters: { tempSel?: string } };
};

/**
 * The commands that air conditioners and water heaters accept while so many hours are skipped. Other types have
 * separate schedules.
 */
async function during(hours: number) {
  const tested = [...macsOf('AC'), ...macsOf('WH')];
  // The log also holds earlier commands, so its length before the skip marks where the new ones
  // begin.
  const before = (await control<Received[]>('commands')).length;
  await control('clock', { minutes: hours * 60 });
  return (await control<Received[]>('commands'))
    .slice(before)
    .filter(({ answer, macAddress }) => answer === 'ACCEPTED' && tested.includes(macAddress))
    .map(({ macAddress, command }) =>
      [macAddress, command.programName ?? command.commandName, command.parameters.tempSel].join(' ').trim(),
    );
}

/**
 * Reckons from the cloud's clock, which `during` moves. Times taken from the phone's clock could
 * already lie in the cloud's past.
 */
const inHours = async (hours: number) =>
  new Date(Date.parse((await control<{ now: string }>('clock')).now) + hours * 3_600_000);

/**
 * Cools from one hour ahead until three hours ahead. Skipping two hours therefore brings only the
 * start, and skipping four brings the stop as well.
 */
const cooling = async () => ({
  ...freshForm(),
  programName: 'PROGRAMS.AC.IOT_COOL',
  aCOptions: { tempSel: '19' },
  frequency: AcFrequency.DAILY,
  time: { startTime: timeOfDay(await inHours(1)), endTime: timeOfDay(await inHours(3)) },
});

test('an end timer replaces the former one, switches the unit off and is deleted', async () => {
  const unit = await open(macsOf('AC')[0]);
  const endIn = async (hours: number) =>
    climate.setScheduleEndAt({ payload: { time: { endTime: timeOfDay(await inHours(hours)) } } });
  await change(await endIn(5));
  // The spy still calls the real client, so the timer is really deleted while its arguments are
  // recorded.
  const removal = vi.spyOn(CronMicroservice, 'deleteACScheduledProgram');
  await change(climate.deleteScheduledProgram({ scheduleEnd: true }));
  expect(removal.mock.lastCall).toEqual([{ macAddress: unit, maintenance: false, scheduleEnd: true }, undefined]);
  await vi.waitFor(() => expect(ofClimate.getEndAtTime(state())).toBeUndefined());

  // The first timer would stop the unit after one hour, the second after two. A single stop within
  // six hours shows that the second replaced the first instead of joining it.
  await change(await endIn(1));
  const later = await endIn(2);
  await change(later);
  expect(ofClimate.getEndAtTime(state())).toBe(later.payload.payload.time.endTime);
  // The selector takes a moment as its second argument. Seen from three hours ahead, the timer at
  // two hours has passed and no longer counts.
  expect(ofClimate.getEndAtTime(state(), +(await inHours(3)))).toBeUndefined();
  expect(await during(6)).toEqual([`${unit} stopProgram`]);
  await open(unit);
  expect(ofClimate.getEndAtTime(state())).toBeUndefined();
});

test('a water heater’s schedule runs every day, rests when switched off, and stays when its deletion is refused', async () => {
  const heater = await open(macsOf('WH')[0]);
  const start = await inHours(1);
  // These are hours in the phone's zone. The same numbers must come back from the store, although
  // the time in the answer goes through a conversion.
  const time = { hours: start.getHours(), minutes: start.getMinutes() };
  const daily = { days: WEEKDAYS.map(String), frequency: WhFrequency.EVERYDAY, isActive: true };
  await change(actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', temperature: 48, ...time, ...daily }));
  const { id } = selectors.getLastProgramSaved(state())!;
  const stored = () => selectors.scheduledPrograms(state()).find((program) => program.id === id);
  expect(stored()).toMatchObject(time);
  // The first start is one hour ahead and the next 24 hours later, so 26 hours contain those at
  // hours 1 and 25.
  expect(await during(26)).toEqual(Array(2).fill(`${heater} PROGRAMS.WH.NORMAL 48`));

  // The phone is in another zone while it switches the schedule off. The stored offset has to
  // survive this, or the schedule's hours would come to mean another time of day.
  vi.stubEnv('TZ', 'Europe/Rome');
  await change(actions.editScheduledProgram({ id, payload: {}, isActive: false }));
  vi.stubEnv('TZ', 'Pacific/Honolulu');
  expect(await during(24)).toEqual([]);

  // The fault hits the deletion only; the edit after it goes through on the same path.
  await control('faults', { path: 'schedule/program', status: 500 });
  await change(actions.deleteScheduledProgram(id), false);
  // 600 minutes is Honolulu's offset, ten hours behind UTC, with the sign that getTimezoneOffset
  // uses. The edit made in Rome hasn't replaced it.
  expect(stored()).toMatchObject({ isActive: false, timezoneOffset: 600 });
  // An offset named in the edit itself does win over the stored one.
  await change(actions.editScheduledProgram({ id, payload: { timezoneOffset: -60 }, isActive: false }));
  expect(stored()).toMatchObject({ timezoneOffset: -60 });
  await change(actions.deleteScheduledProgram(id));
  await open(heater);
  expect(stored()).toBeUndefined();
});

test('a start in the cheap hours that is switched on again comes at the next such time', async () => {
  await open(macsOf('WH')[0]);
  // Days run from 0 to 6 and wrap around: if today is 5, these are 5, 6 and 0.
  const [today = 0, tomorrow = 0, dayAfter = 0] = [0, 1, 2].map((days) => (weekdayOf(Date.now()) + days) % 7);
  const program = { programName: 'PROGRAMS.WH.NORMAL', frequency: WhFrequency.ONCE, days: [String(dayAfter)] };
  // Saves the schedule switched off, switches it on and returns the days it then has. It's deleted
  // before the next call, so the two calls don't meet.
  const daysAgain = async (more: object) => {
    await change(actions.sendScheduleProgram({ ...program, hours: 12, minutes: 0, isActive: false, ...more }));
    const { id } = selectors.getLastProgramSaved(state())!;
    await change(actions.editScheduledProgram({ id, payload: {}, isActive: true }));
    const days = selectors.scheduledPrograms(state()).find((known) => known.id === id)?.days;
    await change(actions.deleteScheduledProgram(id));
    return days;
  };
  // The start is at 12:00, so the next one is today before noon and tomorrow from noon on. The day
  // after tomorrow, which was sent, must be gone.
  expect(await daysAgain({ smartTariff: true })).toEqual([String(timeOfDay(new Date()) < '12:00' ? today : tomorrow)]);
  expect(await daysAgain({}), 'on a day that was chosen').toEqual(program.days);
});

test('a schedule is saved although the cloud answers with nothing, and its id is read afterwards', async () => {
  const heater = await open(macsOf('WH')[0]);
  // The real function is kept before it's replaced, as the replacement has to call it.
  const send = CronMicroservice.sendScheduledProgram;
  // The request does reach the cloud and the schedule is stored there; only the answer is emptied.
  // The replacement serves one call.
  vi.spyOn(CronMicroservice, 'sendScheduledProgram').mockImplementationOnce((program) =>
    send(program).pipe(map(() => ({ status: 201, data: {} }))),
  );
  await change(actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', hours: 21, minutes: 17 }));
  expect(selectors.getLastProgramSaved(state())).toMatchObject({ hours: 21, minutes: 17, macAddress: heater });
  // Finds the schedule by its time, as its id isn't known at first.
  const stored = () =>
    selectors.scheduledPrograms(state()).filter(({ hours, minutes }) => hours === 21 && minutes === 17);
  // Exactly one entry may remain: the one saved without an id has to give way to the one that was
  // read, not stand beside it.
  await vi.waitFor(() => expect(stored()).toEqual([expect.objectContaining({ id: expect.any(Number) as number })]));
});

test('a deleted schedule doesn’t come back with an answer from before its deletion', async () => {
  const heater = await open(macsOf('WH')[0]);
  await change(actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', hours: 3, minutes: 21 }));
  const { id } = selectors.getLastProgramSaved(state())!;
  const ids = () => selectors.scheduledPrograms(state()).map((program) => program.id);
  expect(ids()).toContain(id);

  const { answered, release } = holdBack('POST unified/dashboard');
  // All of these read the list.
  world.store.dispatch(actions.readSchedules(heater));
  // Activating the heater again, though it's open already, causes another reading.
  turnTo(heater);
  const edited = vi.spyOn(CronMicroservice, 'editScheduledProgram');
  // Spying on a method that is already spied on returns the same spy, so calls from earlier tests
  // have to be forgotten before the check that none was made.
  edited.mockClear();
  const switching = change(actions.editScheduledProgram({ id, payload: {}, isActive: true }), false);
  // An earlier test's reading may be answered meanwhile.
  const answers = () => answered.mock.calls.length;
  // Three readings are under way: the one dispatched, the one from activating the heater and the
  // one with which the edit begins. All must have been answered before the deletion, or their
  // answers wouldn't be out of date.
  await vi.waitFor(() => expect(answers()).toBeGreaterThanOrEqual(3));
  await change(actions.deleteScheduledProgram(id));
  const before = answers();
  release();
  await switching;
  // The edit finds its schedule gone and so has nothing to send. Sending it with the old answer
  // could bring the schedule back.
  expect(edited).not.toHaveBeenCalled();
  // The held answers alone aren't enough: at least two further ones must arrive before the list is
  // checked.
  await vi.waitFor(() => expect(answers()).toBeGreaterThanOrEqual(before + 2));
  await vi.waitFor(() => expect(selectors.getReadingOf(state(), heater)).toBe('read'));
  expect(ids()).not.toContain(id);
});

test('quick changes all reach the appliance that was open when they were made', async () => {
  // With two water heaters, the other appliance is the second heater; with one, it's an air
  // conditioner.
  const [heater = '', other = ''] = [...macsOf('WH'), ...macsOf('AC')];
  await open(heater);
  await control('faults', { path: 'schedule/program', delayMs: 300 });
  // The changes aren't awaited here, so both are still under way when the other appliance is
  // opened.
  const added = [3, 4].map((hours) =>
    change(actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', hours, minutes: 33 })),
  );
  turnTo(other);
  await Promise.all(added);
  // Reads the cache by address, since the list for the screen now belongs to the other appliance.
  const ofHeater = selectors.getScheduledAllPrograms(state())[heater]?.filter(({ minutes }) => minutes === 33);
  expect(ofHeater?.map(({ hours }) => hours).sort()).toEqual([3, 4]);
});

test('a schedule is switched off although another one’s change hangs, and the last choice for each counts', async () => {
  const heater = await open(macsOf('WH')[0]);
  const add = async (hours: number) => {
    await change(
      actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', hours, minutes: 51, isActive: true }),
    );
    return selectors.getLastProgramSaved(state())!.id!;
  };
  const [slow, other] = [await add(3), await add(4)];
  const isOn = (id: number | string) => selectors.scheduledPrograms(state()).find((known) => known.id === id)?.isActive;
  // Holds back the answers for this one schedule only, so the other's request is free to finish.
  const { answered, release } = holdBack(`PUT schedule/program/${slow}`);
  const edits = [false, true, false].map((isActive) =>
    change(actions.editScheduledProgram({ id: slow, payload: {}, isActive })),
  );
  // Only the first of the three edits has been sent; the others wait for their turn behind it.
  await vi.waitFor(() => expect(answered).toHaveBeenCalledOnce());
  await change(actions.editScheduledProgram({ id: other, payload: {}, isActive: false }));
  // The slow one still shows as on, because the store changes with the answer and not with the
  // tap.
  expect([isOn(slow), isOn(other)]).toEqual([true, false]);
  release();
  await Promise.all(edits);
  // Reading the list again shows that the cloud, and not just the store, ended with the last
  // choice.
  await open(heater);
  expect([isOn(slow), isOn(other)]).toEqual([false, false]);
  for (const id of [slow, other]) await change(actions.deleteScheduledProgram(id));
});

test('what belongs to a saved change follows although another appliance was opened', async () => {
  const [heater = '', other = ''] = [...macsOf('WH'), ...macsOf('AC')];
  await open(heater);
  const followed = vi.fn<() => void>();
  const { submit } = valueOnce(world.store, useScheduleChange);
  submit(actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL' }), undefined, followed);
  // The other appliance is opened before the answer can arrive, yet the callback must still run,
  // and once only.
  turnTo(other);
  await vi.waitFor(() => expect(followed).toHaveBeenCalledOnce());
});

test('a unit’s schedule never shows under the next one, and rests during a holiday', async () => {
  const [unit = '', other = ''] = macsOf('AC');
  const active = () => ofClimate.getACScheduledPrograms(state()).scheduledPrograms.filter(({ isActive }) => isActive);
  const cleanings = () => ofClimate.getACScheduledPrograms(state()).scheduledProgramsMaintenance;
  await open(unit);
  // The delay keeps the saving under way while the other unit is opened.
  await control('faults', { path: 'schedule/air-conditioner', delayMs: 300 });
  const saving = change(climate.sendAcStandardSchedule(await cooling()));
  // Put into the store only, so the cloud doesn't know this cleaning. It has to be kept with the
  // first unit and be there on return without a reading.
  world.store.dispatch(climate.storeProgramSchedule({ scheduledProgramsMaintenance: [{ id: 'cleaning' }] }));
  turnTo(other);
  await saving;
  expect([active(), cleanings()]).toEqual([[], []]);
  turnTo(unit);
  expect([active(), cleanings()]).toEqual([[expect.anything()], [{ id: 'cleaning' }]]);
  expect(await during(4)).toEqual([`${unit} PROGRAMS.AC.IOT_COOL 19`, `${unit} stopProgram`]);

  const [dateISOstart, dateISOend] = [(await inHours(0)).toISOString(), (await inHours(48)).toISOString()];
  await change(climate.setHolidayMode({ isActive: true, dateISOstart, dateISOend }));
  // Without the holiday, the daily schedule would start 21 and 45 hours into this time, as its
  // last start was three hours ago.
  expect(await during(48)).toEqual([]);
  await change(climate.deleteScheduledProgram({ id: active()[0]!.id }));
  await change(climate.setHolidayMode({ isActive: false }));
  turnTo(other);
  expect([active(), ofClimate.getHolidayMode(state(), other)]).toEqual([[], undefined]);
});

test('what another phone has changed in a schedule stays when it’s switched or edited here', async () => {
  const unit = await open(macsOf('AC')[0]);
  await change(climate.sendAcStandardSchedule(await cooling()));
  const known = ofClimate.getACScheduledPrograms(state()).scheduledPrograms.find(({ isActive }) => isActive)!;
  // Taken before the spy is set, so that the change from the other phone isn't among the recorded
  // calls.
  const { updateACScheduledProgram, editScheduledProgram } = CronMicroservice;
  await lastValueFrom(updateACScheduledProgram({ ...known, macAddress: unit, start: '05:15' }, known.id));
  const sent = vi.spyOn(CronMicroservice, 'updateACScheduledProgram');
  await change(climate.updateScheduledPrograms({ id: known.id, macAddress: unit, isActive: false }));
  // The service replaces the whole.
  const { scheduledProgram, days } = known;
  expect(sent.mock.lastCall?.[0]).toMatchObject({ scheduledProgram, days, start: '05:15', isActive: false });
  // The list hasn't been read again yet.
  const shown = ofClimate.getACScheduledPrograms(state()).scheduledPrograms;
  expect(shown.find(({ id }) => id === known.id)).toMatchObject({ start: '05:15', isActive: false });

  // What can't be read can still be switched off, but not on.
  const unread = () => control('faults', { path: 'unified/dashboard', status: 500 });
  await open(unit);
  await unread();
  // Switching on needs the stored schedule, so it's refused when the reading fails.
  await change(climate.updateScheduledPrograms({ id: known.id, macAddress: unit, isActive: true }), false);
  await open(unit);
  await unread();
  await change(climate.updateScheduledPrograms({ id: known.id, macAddress: unit, isActive: false }));
  // Switching off falls back on the schedule as the app last knew it, which by now includes the
  // other phone's start.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ scheduledProgram, days, start: '05:15', isActive: false });
  await change(climate.deleteScheduledProgram({ id: known.id }));
  // The list can be read here, but the schedule is no longer in it, so there is nothing to switch
  // on.
  await change(climate.updateScheduledPrograms({ id: known.id, macAddress: unit, isActive: true }), false);

  // Without an id this becomes a new schedule, and the flag puts it among the cleanings.
  await change(climate.scheduleProgram({ ...known, id: undefined, macAddress: unit, maintenance: true }));
  const [cleaning] = ofClimate.getACScheduledPrograms(state()).scheduledProgramsMaintenance;
  await change(climate.updateScheduledPrograms({ id: cleaning!.id, macAddress: unit, isActive: false }));
  // The action doesn't mention maintenance, so the flag has to come from the known schedule.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ maintenance: true, isActive: false });
  await change(climate.deleteScheduledProgram({ id: cleaning!.id, maintenance: true }));

  const heater = await open(macsOf('WH')[0]);
  await change(
    actions.sendScheduleProgram({ programName: 'PROGRAMS.WH.NORMAL', hours: 4, minutes: 44, isActive: true }),
  );
  const { id, ...saved } = selectors.getLastProgramSaved(state())!;
  const elsewhere = { ...saved, id, macAddress: heater, hours: 5, isActive: false };
  await lastValueFrom(editScheduledProgram(withOffset(elsewhere)));
  // The edit names neither the hour nor the state, so 5 and switched off have to come from the
  // cloud rather than from this phone's older copy.
  await change(actions.editScheduledProgram({ id, payload: { temperature: 61 } }));
  const stored = { temperature: 61, hours: 5, minutes: 44, isActive: false };
  expect(selectors.scheduledPrograms(state())).toContainEqual(expect.objectContaining(stored));
  await open(heater);
  expect(selectors.scheduledPrograms(state())).toContainEqual(expect.objectContaining(stored));
  await change(actions.deleteScheduledProgram(id));
});

test('after an absence, what other phones have changed is read for the open appliance, and for others if it’s old', async () => {
  const unit = await open(macsOf('AC')[0]);
  const isAway = () => ofClimate.getHolidayMode(state(), unit)?.isActive ?? false;
  // A holiday state must be in the store, even an inactive one, because the later reading asks for
  // holidays only where one is known.
  await change(climate.setHolidayMode({ isActive: false }));
  const heater = await open(macsOf('WH')[0]);
  const start = { programName: 'PROGRAMS.WH.NORMAL', hours: 5, minutes: 44 };
  await firstValueFrom(CronMicroservice.sendScheduledProgram(withOffset({ ...start, macAddress: heater })));
  const dateISOend = (await inHours(48)).toISOString();
  const holiday = { macAddress: unit, isActive: true, dateISOstart: new Date().toISOString(), dateISOend };
  await firstValueFrom(httpClients.appliancesMicroService.setHolidayMode(holiday));

  world.store.dispatch(liveSlice.actions.readPlansAgain());
  await vi.waitFor(() => expect(selectors.scheduledPrograms(state())).toContainEqual(expect.objectContaining(start)));
  // The unit's list was read a moment ago, so neither it nor its holiday is due yet.
  expect(isAway()).toBe(false);
  // One hour exceeds the 30 minutes after which other appliances are read again. The clock is
  // restored right after the dispatch, so only the choice of what is due sees the later time.
  const now = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  world.store.dispatch(liveSlice.actions.readPlansAgain());
  now.mockRestore();
  await vi.waitFor(() => expect(isAway()).toBe(true));
  turnTo(unit);
  await change(climate.setHolidayMode({ isActive: false }));
});

test('a group’s schedule carries the phone’s offset and starts every member, and its end timer is confirmed', async () => {
  world.store.dispatch(appliancesSlice.actions.retrieveAppliancesGroup());
  await vi.waitFor(() => expect(appliancesSlice.selectors.getAppliancesGroup(state())).not.toEqual([]));
  const { id, appliances } = appliancesSlice.selectors.getAppliancesGroup(state())[0]!;
  await open(id);
  await change(climate.sendGroupSchedule(groupScheduleOfForm(await cooling(), id)));
  await vi.waitFor(() =>
    expect(ofClimate.getAcGroupScheduledPrograms(state()).scheduledGroupPrograms).toMatchObject([
      { timezoneOffset: 600 },
    ]),
  );
  // Two hours include the start at one hour but not the end at three, so each member gets a single
  // command, in the group's order.
  expect(await during(2)).toEqual(appliances.map((member) => `${member} PROGRAMS.AC.IOT_COOL 19`));

  const [known] = ofClimate.getAcGroupScheduledPrograms(state()).scheduledGroupPrograms;
  const { id: scheduleId = '' } = known!;
  const { updateACGroupScheduleProgram } = CronMicroservice;
  await lastValueFrom(updateACGroupScheduleProgram(withOffset({ ...known, groupId: id, start: '05:15' }), scheduleId));
  const sent = vi.spyOn(CronMicroservice, 'updateACGroupScheduleProgram');
  await change(climate.updateGroupScheduledProgram({ groupId: id, scheduleId, isActive: false }));
  // The service gets the whole schedule: the command as known and the start from the other phone,
  // although the action carries only ids and the new state.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ command: known!.command, start: '05:15', isActive: false });
  const [shown] = ofClimate.getAcGroupScheduledPrograms(state()).scheduledGroupPrograms;
  expect(shown).toMatchObject({ start: '05:15', isActive: false });

  const end = climate.setScheduleEndAt({ payload: { time: { endTime: '23:00' } } });
  await control('faults', { path: 'air-conditioner-group', status: 500, isChange: true });
  // The same action is refused first and accepted the second time, so the end shown afterwards
  // comes from the accepted one.
  await change(end, false);
  await change(end);
  await vi.waitFor(() => expect(ofClimate.getEndAtTime(state())).toBe('23:00'));
});

// Each row has an answer, then the programs and cleanings expected from it. Entries that aren't
// objects are dropped, an object with numbered keys counts as a list, and a bare array is taken as
// programs. Fields that are null disappear, cleanings gain their flag, and a missing or null list
// becomes an empty one.
test.each([
  ['{"scheduledPrograms":[null,"<html>",{"id":"a"}],"scheduledProgramsMaintenance":null}', [{ id: 'a' }], []],
  [
    '{"scheduledPrograms":{"0":{"id":"a"}},"scheduledProgramsMaintenance":[{"id":"b"}]}',
    [{ id: 'a' }],
    [{ id: 'b', maintenance: true }],
  ],
  ['{"scheduledProgramsMaintenance":[{"id":"b"}]}', [], [{ id: 'b', maintenance: true }]],
  ['[{"id":"a"}]', [{ id: 'a' }], []],
  ['[{"id":"a","days":null,"start":null}]', [{ id: 'a' }], []],
  ['null', [], []],
])('the valid schedules in %s are listed', (answer, scheduledPrograms, scheduledProgramsMaintenance) => {
  for (const action of storeAcSchedules(JSON.parse(answer), 'unit', true)) world.store.dispatch(action);
  expect(ofClimate.getACScheduledPrograms(state())).toEqual({ scheduledPrograms, scheduledProgramsMaintenance });
});
