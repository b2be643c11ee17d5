import { expect, it } from 'vitest';
import type { WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { getRoomModeFromAtwModes } from './model/getRoomModeFromAtwModes';
import { curveOf, curvePoints, generateLabelX } from './model/heatingCurve';
import { alsoEnabledFor, joined, leave, movesTo, restored, suspendedOf, without } from './state/suspension';

const { updateAtwSchedule } = airToWaterSlice.actions;

const [living, kitchen, bedroom] = ['1', '2', '3'].map((id) => ({ id, roomName: `Room ${id}`, category: 'BEDROOM' }));
const zones: Zones = {
  zone1: { id: '1', zoneName: 'Below', rooms: [living!, kitchen!] },
  zone2: { id: '2', zoneName: 'Above', rooms: [bedroom!] },
};
const days = [{ day: 'Monday', timeSlots: [{ startTime: '06:00', endTime: '08:00', temperature: 21 }] }] as const;

function schedule(SK: string, ...rooms: string[]): WeeklySchedule {
  const held = Object.entries(zones).map(([key, zone]) => [
    key,
    { ...zone, rooms: zone.rooms.filter(({ id }) => rooms.includes(String(id))) },
  ]);
  return { SK, name: SK, active: true, days, zones: [Object.fromEntries(held) as Zones] };
}
const suspend = (left: WeeklySchedule, idRoom: string) => ({
  ...left,
  idRoom,
  idZone: '1',
  deleteAt: '2026-03-09T10:00Z',
});
const roomsOf = ({ zones: held }: WeeklySchedule) =>
  Object.values(held?.[0] ?? {}).flatMap((zone) => zone.rooms.map(({ id }) => id));

it('keeps a schedule that its last room leaves, switched off, so that every phone can return to it', () => {
  const only = schedule('a', '1');
  const left = leave(only, living!);
  expect(left).toEqual(updateAtwSchedule({ ...only, active: false }));
  expect(suspendedOf([], '1', [left.payload])).toEqual(left.payload);
  const back = restored({ ...only, active: false }, living!, { schedules: [left.payload], suspended: [], zones });
  expect([back.SK, back.active, ...roomsOf(back)]).toEqual(['a', true, '1']);
  expect(roomsOf(leave(schedule('a', '1', '3'), living!).payload as WeeklySchedule)).toEqual(['3']);
});

it('brings rooms back one by one, however many have left', () => {
  const first = suspend(schedule('a', '1', '2'), '1');
  const second = suspend(schedule('a', '2'), '2');
  const suspended = [first, second];

  const back = restored(first, living!, { schedules: [], suspended, zones });
  expect(back).toMatchObject({ SK: 'a', active: true, idRoom: '1', deleteAt: first.deleteAt });
  expect(roomsOf(back)).toEqual(['1']);
  const remaining = without(suspended, first);
  expect(remaining).toEqual([second]);

  // A change that was made meanwhile for the remaining room must not be overwritten.
  const edited = { ...schedule('a', '1'), name: 'Edited', days: [] };
  const both = restored(second, kitchen!, { schedules: [edited], suspended: remaining, zones });
  expect(both).toMatchObject({ name: 'Edited', days: [] });
  expect(roomsOf(both)).toEqual(['1', '2']);
});

it('offers a room the schedule that it left last', () => {
  const suspended = [suspend(schedule('a', '1'), '1'), suspend(schedule('b', '1', '2'), '1')];
  const off = { ...schedule('c', '1'), active: false };
  expect(suspendedOf(suspended, '1', [off])?.SK).toBe('b');
  expect(suspendedOf(suspended, '2', [off])).toBeUndefined();
});

it('adds a room to its new schedule, which is then on, before it leaves the old one', () => {
  const off = { ...schedule('new', '2', '3'), active: false };
  const schedules = [schedule('old', '1'), schedule('other', '1', '2'), { ...schedule('summer', '1'), active: false }];
  const [added, ...left] = movesTo(off, living!, { schedules: [...schedules, off], zones });
  // The kitchen has followed another schedule since.
  expect(roomsOf(added!.payload as WeeklySchedule)).toEqual(['1', '3']);
  expect(added!.payload).toMatchObject({ SK: 'new', active: true });
  expect(left).toEqual([leave(schedules[0]!, living!), leave(schedules[1]!, living!)]);
});

it('tells for which other rooms a schedule is switched on too', () => {
  const winter = { ...schedule('winter', '1', '2'), active: false };
  const also = (schedules: WeeklySchedule[]) =>
    alsoEnabledFor(joined(winter, bedroom!, { schedules, zones }), bedroom!, schedules).map(({ id }) => id);
  expect(also([winter])).toEqual(['1', '2']);
  expect(also([winter, schedule('other', '2')])).toEqual(['1']);
  expect(also([{ ...winter, active: true }])).toEqual([]);
});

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
  expect(curveOf({}, '2', 'HEAT')).toEqual({ lowWater: 25, highWater: 45, lowOutdoor: -5, highOutdoor: 15 });
  expect(curveOf({ highWaterTempCurve1: '17.5' }, '1', 'OFF')).toMatchObject({ lowWater: 5, highWater: 17.5 });
  expect(generateLabelX(-5, 15)).toEqual(['-5', '0', '5', '10', '15']);
  expect(generateLabelX(0, 100)).toEqual(['0', '20', '40', '60', '80', '100']);
  expect(generateLabelX(-7, 16)).toEqual(['-7', '16']);

  const curve = curveOf({}, '1', 'HEAT');
  const points = curvePoints(curve, true);
  expect([points[0], points.at(-1)]).toEqual([
    { label: '-5', x: 0, y: 35 },
    { label: '15', x: 100, y: 55 },
  ]);
  const flat = curvePoints(curve, false);
  expect(flat.map(({ label }) => label)).toEqual(['-10', '-5', '0', '5', '10', '15']);
  expect(flat.every(({ y }) => y === 0)).toBe(true);
});
