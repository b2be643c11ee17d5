import { expect, it } from 'vitest';
import type { WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { getRoomModeFromAtwModes } from './model/getRoomModeFromAtwModes';
import { curveOf, curvePoints, generateLabelX } from './model/heatingCurve';
import { leave, movesTo, restored, suspendedOf, without } from './state/suspension';

const { deleteAtwSchedule, updateAtwSchedule } = airToWaterSlice.actions;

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

it('ends a schedule with its last room only', () => {
  expect(leave(schedule('a', '1'), living!)).toEqual(deleteAtwSchedule({ SK: 'a' }));
  const left = leave(schedule('a', '1', '3'), living!);
  expect(left.type).toBe(updateAtwSchedule.type);
  expect(roomsOf(left.payload as WeeklySchedule)).toEqual(['3']);
});

it('brings rooms back one by one, however many have left', () => {
  const first = suspend(schedule('a', '1', '2'), '1');
  const second = suspend(schedule('a', '2'), '2');
  const suspended = [first, second];

  const back = restored(first, { schedules: [], suspended, zones });
  expect(back).toMatchObject({ SK: 'a', active: true, idRoom: '1', deleteAt: first.deleteAt });
  expect(roomsOf(back)).toEqual(['1']);
  const remaining = without(suspended, first);
  expect(remaining).toEqual([second]);

  // A change that was made meanwhile for the remaining room must not be overwritten.
  const edited = { ...schedule('a', '1'), name: 'Edited', days: [] };
  const both = restored(second, { schedules: [edited], suspended: remaining, zones });
  expect(both).toMatchObject({ name: 'Edited', days: [] });
  expect(roomsOf(both)).toEqual(['1', '2']);
});

it('offers the latest schedule to a room, but none that the room is still in', () => {
  const suspended = [suspend(schedule('a', '1'), '1'), suspend(schedule('b', '1', '2'), '1')];
  const keyWith = (...present: WeeklySchedule[]) => suspendedOf(suspended, '1', present)?.SK;
  expect(keyWith(schedule('b', '2'))).toBe('b');
  // The cloud has refused to take the room out of it.
  expect(keyWith({ ...schedule('b', '1', '2'), active: false })).toBe('a');
});

it('adds a room to its new schedule, which is then on, before it leaves the old one', () => {
  const schedules = [schedule('old', '1'), schedule('other', '1', '2'), { ...schedule('new', '3'), active: false }];
  const [added, ...left] = movesTo(schedules[2]!, living!, schedules, zones);
  expect(roomsOf(added!.payload as WeeklySchedule)).toEqual(['1', '3']);
  expect(added!.payload).toMatchObject({ SK: 'new', active: true });
  expect(left).toEqual([deleteAtwSchedule({ SK: 'old' }), leave(schedules[1]!, living!)]);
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
