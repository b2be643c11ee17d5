/*
 * Checks the small rules of the guided flows at their edges, each with plain values and without
 * drawing a page. The tables pair an input with its expected answer, while the longer tests
 * compare whole results, so an extra or lost field fails them too.
 */
import { expect, test } from 'vitest';
import { batteryGlyph } from './batteryGlyph';
import { cookableWith } from './choices';
import { hobToggles } from './hobToggles';
import { getGuidedCookingCurrentStepNumber, getGuidedCookingStepsNumber, ovenProgress } from './ovenProgress';
import { probeGoal } from './probeGoal';
import { asksDoneness, stepBeforeProposal } from './turns';

// The probe may be a flag or an id, so '8' counts as chosen just like true. Red meat, roasting and
// a probe are needed together, and each false row lacks one of them.
test.each([
  ['ROASTING', 'LAMB', true, true],
  ['ROASTING', 'BEEF', '8', true],
  ['ROASTING', 'BEEF', false, false],
  ['ROASTING', 'PORK', true, false],
  ['SLOW_COOKING', 'BEEF', true, false],
])('%s %s with the probe %s asks for the doneness: %s', (technique, foodCategory, probe, asks) => {
  expect(asksDoneness({ technique, foodCategory }, { probe })).toBe(asks);
});

// Without a range, the probe question comes last if a probe can be used. An undefined route stands
// for the plain previous page.
test.each([
  [{ noRange: true }, 'EverydayCookingFoodSelection'],
  [{ noRange: true, canProbeBeUsed: true }, 'ProbeSelectionEveryDayCooking'],
  [{}, 'EverydayCookingWeightSelection'],
  [{ canProbeBeUsed: true }, undefined],
])('the way back from a microwave proposal with %o', (cycle, route) => {
  expect(stepBeforeProposal(cycle)).toBe(route);
});

// Bounds that can't be read, and a minimum of 0, fall back to 30 and 90. The wheel starts at 40
// unless that lies outside the bounds: with a minimum of 45 it starts at 45.
test.each([
  [{ minimumValue: '35', maximumValue: '80' }, [35, 80, 40]],
  [{ minimumValue: '45', maximumValue: 'none' }, [45, 90, 45]],
  [{ minimumValue: '0' }, [30, 90, 40]],
  [undefined, [30, 90, 40]],
])("the wheel of a microwave's probe for %o", (definition, [min, max, initial]) => {
  expect(probeGoal(definition)).toEqual({ min, max, initial });
});

test("a hob's switches obey the service, then the hob's equipment, then the person", () => {
  // Sensor values of null count as a hob with a sensor, so only the service and the wishes decide
  // here.
  const equipped = { hasProbe: true, sensorValues: null };
  const open = { probe: [true, false], sensorInCoil: [true, false] };
  const [fixedOn, fixedOff] = [true, false].map((isOn) => ({ isOn, isFixed: true }));
  const [on, off] = [true, false].map((isOn) => ({ isOn, isFixed: false }));
  const wishes = { probe: false, sensorInCoil: true };

  expect(hobToggles({ probe: [true], sensorInCoil: [false] }, equipped, wishes)).toEqual({
    probe: fixedOn,
    sensorInCoil: fixedOff,
  });
  // Missing equipment replaces the service's list with [false], which fixes the switch whatever
  // the person wished.
  expect(hobToggles(open, { hasProbe: false, sensorValues: ['0', '0'] }, { probe: true })).toEqual({
    probe: fixedOff,
    sensorInCoil: fixedOff,
  });
  expect(hobToggles(open, equipped, {})).toEqual({ probe: off, sensorInCoil: on });
  expect(hobToggles(open, equipped, { probe: true, sensorInCoil: false })).toEqual({ probe: on, sensorInCoil: off });
  // Without a list from the service nothing is fixed, and the sensor loses its default of on.
  expect(hobToggles({}, equipped, {})).toEqual({ probe: off, sensorInCoil: off });
});

test("an oven's progress never passes its last step, and marks a doneness that wasn't asked", () => {
  expect(ovenProgress('CookingTechnique', true)).toMatchObject({ steps: 5, current: 1 });
  // The table puts this page at 3, but a flow of 3 steps ends at 2, so the cap applies.
  expect(ovenProgress('SuggestedSpecialProgram', false, true)).toEqual({ steps: 3, current: 2 });
  expect(ovenProgress('SuggestedSpecialProgram', true, true).skipped).toBe(3);
  expect(ovenProgress('SuggestedSpecialProgram', true, false).skipped).toBeUndefined();
  // A route outside the table counts as step 2 of 4.
  expect([getGuidedCookingCurrentStepNumber('Home', true), getGuidedCookingStepsNumber('Home', true)]).toEqual([2, 4]);
});

test('batteries at their bounds', () => {
  // The third part of a name such as "quenix-battery-full" is the level. 150 isn't exactly 100, so
  // it gives "high".
  const levels = ['100', 150, 61, 60, 31, 30, undefined, 'none'].map((level) => batteryGlyph(level).split('-')[2]);
  expect(levels.join(' ')).toBe('full high high half half low low low');
});

test('dishes are offered by the programs of the appliance, and all of them if its programs have other names', () => {
  const dishes = [{ program: 'PROGRAMS.OV.FISH' }, { program: 'PROGRAMS.OV.GRILL' }];
  // Names are matched from their start: GRILL_PLUS begins with GRILL, but IOT_GRILL doesn't, so
  // the second case finds nothing and offers every dish.
  expect(cookableWith(dishes, { 'PROGRAMS.OV.GRILL_PLUS': {} })).toEqual([dishes[1]]);
  expect(cookableWith(dishes, { 'PROGRAMS.OV.IOT_GRILL': {} })).toEqual(dishes);
});
