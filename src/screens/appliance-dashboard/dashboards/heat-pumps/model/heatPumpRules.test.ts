/*
 * Checks the rules by which heat pump values become decisions: which zones exist and show, which
 * question precedes a change of mode, which special modes are in force, and which picture and
 * legend appear. The functions under test are called directly with plain values, without a store
 * or a rendered screen. Only the weather test replaces the clock; the test of special modes passes
 * its own time instead.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { AtwMachMode } from '@/appliances/model/machineModes';
import type { WeatherForecast } from '@/services/model/WeatherForecast';
import { readConfiguration, type MeasuredZones } from './configuration';
import { getLegendItems } from './energyUses';
import { caresFor } from './heatPumpModes';
import { modesInForce } from './inForce';
import { questionBefore } from './modeChoice';
import { getWeatherImage, outdoorTemperature } from './weatherPicture';
import { zoneRoomsOf } from './zoneRooms';

const { AUTO, AUTO_DHW, COOL, COOL_DHW, DHW, HEAT, HEAT_DHW } = AtwMachMode;

// Runs after a failed test too, so a fake clock can't leak into the next one.
afterEach(() => void vi.useRealTimers());

test.each([
  [{ configSetup: 'ZONE1', zone1Type: 'mainController' }, [false, true, true]],
  [{ configSetup: 'zone1', zone1Type: 'thirdParty' }, [true, false, false]],
  // There is only the second zone, so the type of the first one has to be ignored.
  [{ configSetup: 'zone2', zone1Type: 'mainController', zone2Type: 'thirdParty' }, [true, false, false]],
  [{ configSetup: 'zone1_zone2', zone1Type: 'mainController', zone2Type: 'thirdParty' }, [false, true, false]],
  [{ configSetup: 'dhw' }, [false, false, true]],
  [{}, [false, false, true]],
  // In other words what it measures counts.
  [{ configSetup: 'TWO_ZONES' }, [false, true, true], { zone1: true, zone2: true }],
  [{ configSetup: 'TWO_ZONES', zone2Type: 'thirdParty' }, [true, false, false], { zone2: true }],
  [{ configSetup: 'TANK' }, [false, false, true]],
])('%j: driven by others, zones to show, all modes', (attributes, expected, measured?: MeasuredZones) => {
  // Without measured zones the default `{}` applies. `TANK` is no known set-up and no zones are
  // named, so the set-up stays undefined: no zones to show, yet it isn't taken for a tank either.
  const { isAtwThirdParty, showZones, allowTurboQuietAndModes } = readConfiguration(attributes, measured);
  expect([isAtwThirdParty, showZones, allowTurboQuietAndModes]).toEqual(expected);
});

test('a zone without rooms shows only where the main controller drives it', () => {
  const room = { id: '3', roomName: 'Bedroom', category: 'BEDROOM' };
  const zones = {
    zone1: { id: '1', zoneName: 'Ground floor', rooms: [] },
    zone2: { id: '2', zoneName: 'First floor', rooms: [room] },
  };
  // Returns the ids of the zones that are left, in the order of the record.
  const shown = (attributes: Record<string, string>) => zoneRoomsOf(attributes, zones).zonesArray?.map(({ id }) => id);
  // The ground floor has no rooms, and a room controller can't drive it as a whole, so it drops
  // out.
  expect(shown({ zone1Type: 'roomController', zone2Type: 'roomController' })).toEqual(['2']);
  // One main controller anywhere is enough to keep all named zones, even the ground floor, whose
  // own type is missing here.
  expect(shown({ zone2Type: 'mainController' })).toEqual(['1', '2']);
  // Nobody else could set its temperature.
  expect(shown({ zone1Type: 'CENTRAL', zone2Type: 'roomController' })).toEqual(['1', '2']);
  // The third argument is read in two ways: as a zone's number for `AllRoomZone`, here `zone2`,
  // and as a room's id for `currentRoom`, here "3".
  expect(zoneRoomsOf({}, zones, 2).AllRoomZone).toEqual([room]);
  expect(zoneRoomsOf({}, zones, 3).currentRoom).toBe(room);
  // At run time ids may be numbers although their type says string. Parsed JSON gets them past the
  // type checker, and the room is found only because both sides are compared as strings.
  const numbered = JSON.parse('{"zone1":{"id":1,"zoneName":"","rooms":[{"id":4}]}}') as typeof zones;
  expect(zoneRoomsOf({}, numbered, '4').currentRoom).toEqual({ id: 4 });
  // Without a record, `zonesArray` stays undefined, which tells "not known yet" from an empty
  // list, while `rooms` can be iterated anyway.
  expect(zoneRoomsOf({}, undefined, 1)).toMatchObject({ rooms: [], zonesArray: undefined, currentRoom: undefined });
});

/**
 * Both values have to be "1" for the question about hot water; the last row of the table switches
 * one off and expects none.
 */
const favoursWater = { dhwPriorityStatus: '1', sterilizationMode: '1' };

// The limits themselves don't ask: cooling asks at 14 °C but not at 15, heating at 25 but not at
// 24. Rows without `outdoor` can only lead to the question about hot water, which is decided
// before the temperature is looked at.
test.each([
  [COOL, { machMode: HEAT, outdoor: 14 }, 'COOL_IN_WINTER'],
  [COOL, { machMode: HEAT, outdoor: 15 }, undefined],
  [HEAT, { machMode: COOL, outdoor: 25 }, 'HEAT_IN_SUMMER'],
  [HEAT, { machMode: COOL, outdoor: 24 }, undefined],
  [COOL, { machMode: HEAT }, undefined],
  [COOL_DHW, { machMode: HEAT_DHW, outdoor: -5 }, 'COOL_IN_WINTER'],
  [COOL_DHW, { machMode: AUTO_DHW, outdoor: -5 }, 'COOL_IN_WINTER'],
  [COOL_DHW, { machMode: DHW, outdoor: -5 }, 'COOL_IN_WINTER'],
  [COOL_DHW, { machMode: COOL, outdoor: -5 }, undefined],
  [HEAT_DHW, { machMode: AUTO_DHW, outdoor: 30 }, 'HEAT_IN_SUMMER'],
  // "Keep cooling" would be false.
  [HEAT_DHW, { machMode: DHW, outdoor: 30 }, undefined],
  [AUTO, { machMode: HEAT_DHW, ...favoursWater }, 'DHW_PRIORITY'],
  [DHW, { machMode: HEAT_DHW, ...favoursWater }, undefined],
  [AUTO, { machMode: HEAT_DHW, dhwPriorityStatus: '1', sterilizationMode: '0' }, undefined],
])('before mode %s with %j it asks: %s', (mode, pump, question) => {
  expect(questionBefore(mode, pump)).toBe(question);
});

test('only zones that a mode controls are shown as heating', () => {
  // `Z1` stands for any room or zone, since `caresFor` treats only `Dhw` differently. The pool
  // mode cares for neither, hence the empty list.
  const places = (mode: string) => ['Z1', 'Dhw'].filter((place) => caresFor(place, mode));
  expect([HEAT, HEAT_DHW, DHW, AtwMachMode.POOL].map(places)).toEqual([['Z1'], ['Z1', 'Dhw'], ['Dhw'], []]);
});

test('a mode is in force only within its time, also over midnight', () => {
  // The start is later than the end, so the span wraps: 02:00 counts because it's before 06:00,
  // though it isn't after 22:00.
  const eco = { ecoMode: '1', startTimeEcoMode: '22:00', endTimeEcoMode: '06:00' };
  const at = (time: string) => modesInForce(eco, new Date(`2026-03-04T${time}:00`)).ecoModeStatus;
  expect(['21:59', '22:00', '02:00', '06:01'].map(at)).toEqual([false, true, true, false]);

  const away = { holidayMode: '1', startTimeHolidayMode: '2026-03-04', endTimeHolidayMode: '2026-03-06' };
  // Noon is given because a bare date would be parsed as UTC, and could be the day before in local
  // time.
  const on = (day: string) => modesInForce(away, new Date(`${day}T12:00:00`)).onGoingHolidayMode;
  expect(['2026-03-03', '2026-03-04', '2026-03-05', '2026-03-06'].map(on)).toEqual([false, true, true, false]);
});

test('the weather has a picture for day and night, and its temperature is whole', () => {
  // Sunrise and sunset are in seconds, as hours after the epoch, whereas the fake clock below
  // counts milliseconds. The default temperature is 0 °C.
  const forecast = (main: string, id: number, temp = 273.15): WeatherForecast => ({
    list: [{ dt: 0, main: { temp }, weather: [{ id, main }] }],
    city: { name: 'Ulm', sunrise: 6 * 3600, sunset: 18 * 3600 },
  });
  vi.useFakeTimers({ now: 12 * 3_600_000 });
  // A function, so that the pictures are chosen anew after the clock has moved.
  const pictures = () =>
    [
      forecast('Clear', 800),
      forecast('Thunderstorm', 202),
      forecast('Thunderstorm', 211),
      forecast('Snow', 602),
      forecast('Mist', 701),
    ].map(getWeatherImage);
  // `SNOW` is the fallback for weather that has no entry in the table of pictures, and is the same
  // by day and night.
  expect(pictures()).toEqual(['SUNNY', 'THUNDERSTORM', 'STORMY_DAY', 'SNOW', 'SNOW']);
  // Exactly at sunset it already counts as night.
  vi.setSystemTime(18 * 3_600_000);
  expect(pictures()).toEqual(['NIGHT_WEATHER', 'THUNDERSTORM', 'STORMY_NIGHT', 'SNOW', 'SNOW']);

  // Rounded to the nearest degree: 273.6 K is 0.45 °C and gives 0, 273.7 K is 0.55 °C and gives 1.
  const temperatures = [273.15, 273.6, 273.7].map((kelvin) => outdoorTemperature(forecast('Clear', 800, kelvin)));
  expect([...temperatures, outdoorTemperature()]).toEqual([0, 0, 1, undefined]);
});

test('shares are those of what is shown', () => {
  const series = [
    { id: 'a', values: [10, 20] },
    { id: 'b', values: [10] },
    { id: 'c', values: [60] },
  ];
  // With `a` and `b` selected the total is 40, so they have 75 and 25 percent. If `c` counted as
  // well, it would be 30 and 10.
  const shares = (selected: string[]) => getLegendItems(series, selected).map(({ total, share }) => [total, share]);
  expect(shares(['a', 'b'])).toEqual([
    [30, 75],
    [10, 25],
  ]);
  expect(getLegendItems([{ id: 'a', values: [0] }], ['a'])).toMatchObject([{ total: 0, share: 0 }]);
});
