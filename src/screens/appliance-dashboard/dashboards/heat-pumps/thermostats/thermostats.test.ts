/*
 * Tests the functions that suspend, restore and move schedules, the mode that rooms get, and the
 * heating curve, all without a store or a service. The helper `sent` applies an action's payload
 * with `withChange` to the schedules that the service is taken to have. That way the phone and the
 * service can start from different states in one test. Rooms 1 and 2 are in zone 1, room 3 is in
 * zone 2.
 */
import { expect, it } from 'vitest';
import type { WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { airToWaterSlice, type ScheduleChange } from '../state/airToWaterSlice';
import { getRoomModeFromAtwModes } from './model/getRoomModeFromAtwModes';
import { curveOf, curvePoints, generateLabelX } from './model/heatingCurve';
import {
  alsoEnabledFor,
  join,
  joined,
  leave,
  movesTo,
  restored,
  stillSuspended,
  suspendedOf,
  withChange,
} from './state/suspension';

const [living, kitchen, bedroom] = ['1', '2', '3'].map((id) => ({ id, roomName: `Room ${id}`, category: 'BEDROOM' }));
const zones: Zones = {
  zone1: { id: '1', zoneName: 'Below', rooms: [living!, kitchen!] },
  zone2: { id: '2', zoneName: 'Above', rooms: [bedroom!] },
};
const days = [{ day: 'Monday', timeSlots: [{ startTime: '06:00', endTime: '08:00', temperature: 21 }] }] as const;

/**
 * Builds an enabled schedule. Both zones stay in it even without rooms: `schedule('a', '3')` has
 * an empty zone 1, and room 3 in zone 2.
 */
function schedule(SK: string, ...rooms: string[]): WeeklySchedule {
  const held = Object.entries(zones).map(([key, zone]) => [
    key,
    { ...zone, rooms: zone.rooms.filter(({ id }) => rooms.includes(String(id))) },
  ]);
  return { SK, name: SK, active: true, days, zones: [Object.fromEntries(held) as Zones] };
}
/**
 * An entry as `useRoomSchedule` stores it: a copy of the schedule with the room that left it.
 */
const suspend = (left: WeeklySchedule, idRoom: string) => ({
  ...left,
  idRoom,
  idZone: '1',
  deleteAt: '2026-03-09T10:00Z',
});
/**
 * Lists the rooms zone by zone, so room 1 comes before room 3 even if it joined later.
 */
const roomsOf = ({ zones: held }: WeeklySchedule) =>
  Object.values(held?.[0] ?? {}).flatMap((zone) => zone.rooms.map(({ id }) => id));
/** What the service has after the request. */
const sent = ({ payload }: { payload: ScheduleChange }, ...stored: WeeklySchedule[]) =>
  withChange(stored, payload) as WeeklySchedule;

it('keeps a schedule that its last room leaves, switched off, so that every phone can return to it', () => {
  const only = schedule('a', '1');
  const left = sent(leave(only, '1'), only);
  expect(left).toEqual({ ...only, active: false });
  expect(suspendedOf([], '1', [left])).toEqual(left);
  // This phone has no entry for the schedule, so `restored` removes nobody before it adds the
  // room.
  const back = restored({ ...only, active: false }, living!, { schedules: [left], suspended: [], zones });
  expect([back.SK, back.active, ...roomsOf(back)]).toEqual(['a', true, '1']);
  const both = schedule('a', '1', '3');
  expect(roomsOf(sent(leave(both, '1'), both))).toEqual(['3']);
});

it('keeps what another phone has changed in a schedule that a room joins or leaves', () => {
  const [on, off] = [schedule('a', '2'), { ...schedule('a', '2'), active: false }];
  const result = (changed: WeeklySchedule | undefined) => changed && [changed.active, ...roomsOf(changed)];
  // The living room returns. `known` is the schedule as this phone has it, `stored` as the service does.
  const returned = (known: WeeklySchedule, ...stored: WeeklySchedule[]) =>
    result(
      sent(
        join(joined(known, living!, { schedules: [known], zones }), living!, { schedules: [known], zones }),
        ...stored,
      ),
    );
  // The request carries room 1 and the rooms to enable along with it, not the phone's whole list.
  // The phone knows room 2, the service has room 3, so the result is 1 and 3.
  expect(returned(off, schedule('a', '3'))).toEqual([true, '1', '3']);
  expect(returned(on, schedule('a', '2', '3'))).toEqual([true, '1', '2', '3']);
  // The question named the kitchen only, or wasn't asked.
  expect(returned(off, { ...schedule('a', '2', '3'), active: false })).toEqual([true, '1', '2']);
  // The phone saw the schedule enabled, so `along` is empty. It's off at the service, which is why
  // room 2 is taken out before room 1 joins.
  expect(returned(on, off)).toEqual([true, '1']);
  // Joining doesn't recreate a schedule that the service no longer has.
  expect(returned(on)).toBeUndefined();

  // Its editor has opened with the living room alone.
  const save = (edited: object) => {
    const shown = { ...schedule('a', '1'), ...edited };
    const saved = withChange([schedule('a', '1', '3')], { SK: 'a', edited, shown }) as WeeklySchedule;
    return [saved.name, ...roomsOf(saved)];
  };
  // `edited` contains no rooms, so the stored zones are kept and room 3 survives. In the next case
  // it does, so the zones shown in the editor replace the stored ones.
  expect(save({ name: 'Winter' })).toEqual(['Winter', '1', '3']);
  expect(save({ rooms: ['1'] })).toEqual(['a', '1']);

  // Another phone has paused the kitchen, which now isn't switched on again.
  expect(result(sent(leave(schedule('a', '1', '2'), '1'), schedule('a', '1')))).toEqual([false, '1']);
});

it('brings rooms back one by one, in the order that they choose', () => {
  const winter = schedule('a', '1', '2');
  const suspended = [suspend(winter, '1'), suspend(schedule('a', '2'), '2')];
  // The kitchen was the last to leave, so it's still in the schedule.
  const off = { ...schedule('a', '2'), active: false, name: 'Renamed' };

  // The stored schedule overrides the copy in the entry, hence the new name. It's off and both
  // entries refer to it, so rooms 1 and 2 are taken out before room 1 is added.
  const first = restored(suspendedOf(suspended, '1', [off])!, living!, { schedules: [off], suspended, zones });
  expect(first).toMatchObject({ SK: 'a', active: true, name: 'Renamed', idRoom: '1' });
  expect(roomsOf(first)).toEqual(['1']);
  // `first` is enabled for room 1 alone, so room 2 keeps its entry and can still return.
  const remaining = stillSuspended(suspended, first);
  expect(remaining).toEqual([suspended[1]]);

  const entry = suspendedOf(remaining, '2', [first])!;
  // The schedule is on by now, so its present rooms stay and room 2 is simply added.
  const both = restored(entry, kitchen!, { schedules: [first], suspended: remaining, zones });
  expect(roomsOf(both)).toEqual(['1', '2']);
  expect(stillSuspended(remaining, both)).toEqual([]);
});

it('offers a room the schedule that it left last, unless that was deleted', () => {
  const [a, b] = [schedule('a', '1'), schedule('b', '1', '2')];
  const suspended = [suspend(a, '1'), suspend(b, '1')];
  const off = { ...schedule('c', '1'), active: false };
  const offered = (id: string, ...stored: WeeklySchedule[]) => suspendedOf(suspended, id, stored)?.SK;
  // The order of `suspended` decides, not that of the stored schedules: b was left after a. Once
  // neither is stored, the disabled c is offered because it still contains room 1.
  expect([offered('1', b, a, off), offered('1', a, off), offered('1', off), offered('1')]).toEqual([
    'b',
    'a',
    'c',
    undefined,
  ]);
  // The copy of b contains room 2, but the entry belongs to room 1, and c doesn't contain room 2
  // either.
  expect(offered('2', off)).toBeUndefined();
});

it('adds a room to its new schedule, which is then on, before it leaves the old one', () => {
  const off = { ...schedule('new', '2', '3'), active: false };
  const schedules = [schedule('old', '1'), schedule('other', '1', '2'), { ...schedule('summer', '1'), active: false }];
  // Room 1 is in the enabled `old` and `other` and in the disabled `summer`. Only the first two
  // get a request, since a disabled schedule doesn't compete for the room.
  const [added, ...left] = movesTo(off, living!, { schedules: [...schedules, off], zones });
  const chosen = sent(added as ReturnType<typeof join>, ...schedules, off);
  // The kitchen has followed another schedule since.
  expect(roomsOf(chosen)).toEqual(['1', '3']);
  expect(chosen).toMatchObject({ SK: 'new', active: true });
  // Nobody else follows the old one.
  expect(left).toEqual([airToWaterSlice.actions.deleteAtwSchedule({ SK: 'old' }), leave(schedules[1]!, '1')]);
});

it('tells for which other rooms a schedule is switched on too', () => {
  const winter = { ...schedule('winter', '1', '2'), active: false };
  const also = (schedules: WeeklySchedule[]) =>
    alsoEnabledFor(joined(winter, bedroom!, { schedules, zones }), bedroom!, schedules).map(({ id }) => id);
  expect(also([winter])).toEqual(['1', '2']);
  // Room 2 follows `other`, so `joined` takes it out of `winter` and it isn't affected.
  expect(also([winter, schedule('other', '2')])).toEqual(['1']);
  // Nothing changes for the rooms of a schedule that is already on.
  expect(also([{ ...winter, active: true }])).toEqual([]);
});

// Each row has the working mode, the machine mode and its previous value, in the order in which
// `useRoomMode` passes them, then the result. The previous value can decide: '3' gives COOL after
// '7', but OFF without one.
it('tells what the rooms get', () => {
  const cases = [
    ['2', '8', undefined, 'HEAT'],
    ['1', '1', undefined, 'COOL'],
    ['1', '0', undefined, 'COOL'],
    ['2', '6', undefined, 'HEAT'],
    ['0', '6', undefined, 'OFF'],
    ['2', '3', '7', 'COOL'],
    ['2', '3', undefined, 'OFF'],
    ['2', '4', '2', 'OFF'],
  ] as const;
  for (const [works, machMode, before, expected] of cases)
    expect(getRoomModeFromAtwModes(works, machMode, before), `${works} ${machMode} ${before}`).toBe(expected);
});

it('draws the curve of the zone and the mode', () => {
  // Without reported parameters, defaults for the zone and the mode apply. A reported value
  // arrives as a string and replaces its default as a number, as '17.5' does below.
  expect(curveOf({}, '2', 'HEAT')).toEqual({ lowWater: 25, highWater: 45, lowOutdoor: -5, highOutdoor: 15 });
  expect(curveOf({ highWaterTempCurve1: '17.5' }, '1', 'OFF')).toMatchObject({ lowWater: 5, highWater: 17.5 });
  // The step depends on the range: 5 for -5 to 15, 20 for 0 to 100. For -7 to 16 only the two ends
  // are labelled.
  expect(generateLabelX(-5, 15)).toEqual(['-5', '0', '5', '10', '15']);
  expect(generateLabelX(0, 100)).toEqual(['0', '20', '40', '60', '80', '100']);
  expect(generateLabelX(-7, 16)).toEqual(['-7', '16']);

  const curve = curveOf({}, '1', 'HEAT');
  // `x` is a percentage of the width: the first label, -5, is at 0 and the last, 15, at 100.
  const points = curvePoints(curve, true);
  expect([points[0], points.at(-1)]).toEqual([
    { label: '-5', x: 0, y: 35 },
    { label: '15', x: 100, y: 55 },
  ]);
  // With `false` the labels begin one step earlier, at -10, and the line lies at 0 throughout.
  const flat = curvePoints(curve, false);
  expect(flat.map(({ label }) => label)).toEqual(['-10', '-5', '0', '5', '10', '15']);
  expect(flat.every(({ y }) => y === 0)).toBe(true);
});
