/*
 * Checks the steps that turn a picked or suggested program into a command: finding it, filling in
 * values, settling drying and ironing, applying rules and building the payload. Most cases use a
 * washer-dryer's cotton program as their base, while dishwashers and a laundry centre supply the
 * cases that depend on the type. The language is set before the tests because the payload carries
 * the program's translated name.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { logger } from '@/app/core/logger';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { getWmWdSendCommandPayload } from '../../getWmWdSendCommandPayload';
import { machineOf } from '../../test/machineOf';
import type { Values } from '../ProgramCommand';
import { updateTreskProgramRulesParameters } from '../tresk/programRules';
import { checkDryAndAutodoseOptions } from './checkDryAndAutodoseOptions';
import { getMappedCommand } from './getMappedCommand';
import { getTemperature } from './getTemperature';
import { mapParams } from './mapParams';
import {
  getMappedGarmentCommand,
  getMappedGuidedWashingDWCommand,
  getMappedSnapAndWashDWCommand,
  getMappedSnapAndWashWM_WDCommand,
} from './suggestedCommands';
import { updateCommandDrySteam } from './updateCommand';
import { speakEnglish } from '../../test/speakEnglish';

beforeAll(speakEnglish);

const programId = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
const { appliance, commands } = machineOf(washerDryers.kormelPro);
const cotton = getMappedCommand({ programId }, commands.startProgram);
/**
 * Replaces the parameters as a whole but keeps cotton's ancillary values, which some functions
 * read first.
 */
const withOnly = (parameters: Values) => ({ command: { ...cotton.command, parameters } });

test('suggestions find their program, or give nothing', () => {
  // Silenced and counted: the searches up to the check below must not warn, and the unknown
  // function after it must warn once.
  const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});
  const dishes = machineOf(dishwashers.q36).commands;
  expect(
    getMappedSnapAndWashDWCommand({ functionalId: 3, temp: 55, duration: 120, prName: 'X' }, dishes)?.command,
  ).toMatchObject({
    programName: 'PROGRAMS.DW.UNIVERSAL',
    suggestedProgramName: 'X',
    parameters: { temp: '55', duration: '120' },
  });
  // The choice has no `temp`, and that gap replaces the program's own temperature with undefined.
  // `waterHard` comes back under the name `waterEfficiency`.
  expect(
    getMappedGuidedWashingDWCommand({ functionalId: 1, halfLoad: 1, waterHard: 4 }, dishes, 1, 'OTHER')?.command,
  ).toMatchObject({
    parameters: { halfLoad: '1', temp: undefined },
    ancillaryParameters: { waterEfficiency: '4' },
  });
  // `washTime` is used because `washingTime` isn't given.
  expect(getMappedGarmentCommand({ prName: programId, washTime: 40 }, commands)?.command.parameters.mainWashTime).toBe(
    '40',
  );
  expect(getMappedSnapAndWashWM_WDCommand({ prName: 'DELICATES' }, commands)?.command.programName).toBe(
    'PROGRAMS.WM_WD.DELICATES',
  );
  // An unknown laundry name gives null without a warning, unlike an unknown dish function.
  expect(getMappedSnapAndWashWM_WDCommand({ prName: 'SILK' }, commands)).toBeNull();
  expect(warn).not.toHaveBeenCalled();
  expect(getMappedSnapAndWashDWCommand({ functionalId: 99 }, dishes)).toBeNull();
  expect(warn).toHaveBeenCalledOnce();
});

// In the first row, choosing a level removes the time and turns steam off. In the second, choosing
// minutes removes the level and the level allowed.
test.each<[Values, string, string, Values]>([
  [{ steamLevel: '1', dryTime: '1' }, 'dryLevel', '2', { steamLevel: '0', dryLevel: '2' }],
  [{ dryLevel: '2', dryLevelAllowed: '2' }, 'dryTimeMM', '60', { steamLevel: '0', dryTimeMM: '60' }],
])('one way to dry: %o with %s %s', (parameters, id, value, expected) => {
  // The input is frozen, so a function that changed it in place would throw here.
  expect(updateCommandDrySteam(withOnly(Object.freeze(parameters)), { id, value }).command.parameters).toEqual(
    expected,
  );
});

test('the last adjustments add up', () => {
  // `autoDetergentStatus` is on in the start but absent from the autodose values, so it must end
  // up "0".
  const parameters = { dryTime: '30', dryLevel: '2', anticrease: '1', autoDetergentStatus: '1' };
  expect(checkDryAndAutodoseOptions({ parameters }, { autoSoftenerStatus: '1' }).parameters).toEqual({
    ...parameters,
    dryTime: '0',
    dryProgFlag: '1',
    bestIroning: '0',
    autoDetergentStatus: '0',
    autoSoftenerStatus: '1',
  });
});

test('the temperature of a card is the chosen one, else the span of the program', () => {
  const program = { ancillaryParameters: { temp: { minimumValue: '20', maximumValue: '60' } } };
  // A chosen "0" counts as given and hides the span. The first result also relies on cotton having
  // no ancillary `temp`, which would come before both.
  expect([getTemperature(withOnly({}), program), getTemperature(withOnly({ temp: '0' }), program)]).toEqual([
    '20-60',
    '0',
  ]);
});

test('an optional parameter without a default is left out, and a fixed one is never overridden', () => {
  const definitions = {
    a: { typology: 'fixed', fixedValue: '1' },
    b: { typology: 'enum', mandatory: 0 },
    c: { defaultValue: 3 },
  };
  // `a` keeps its fixed "1", `b` is dropped although an override names it, and `c` takes "2" in
  // place of its default 3.
  expect(mapParams(definitions, { a: '2', b: '2', c: '2' })).toEqual({ a: '1', c: '2' });
});

test('a start fills in all but the drying that was left out, and keeps its delay and origin', () => {
  // The delay is a number here and must be text in the payload, and the origin sits under
  // `attributes`, as it may in a stored command.
  const selected = {
    command: { programName: programId, parameters: { delayTime: 90 }, attributes: { origin: 'lastProgram' } },
  };
  const { parameters, attributes } = getWmWdSendCommandPayload(selected, 'startProgram', commands, appliance);
  expect(parameters).toMatchObject({ temp: '40', delayTime: '90' });
  expect(parameters).not.toHaveProperty('dryLevel');
  expect(attributes).toEqual({ channel: 'mobileApp', origin: 'lastProgram', prStr: 'Cotton' });
});

test('a laundry centre is spoken to by unit', () => {
  const centre = machineOf(laundryCentres.lc);
  const wool = getMappedCommand({ programId: 'PROGRAMS.TD.WOOL' }, centre.commands.startProgram);
  const start = getWmWdSendCommandPayload(wool, 'startProgram', centre.commands, centre.appliance);
  // Lists the names that lack the unit's prefix, so a failure shows which parameters went out
  // unprefixed.
  expect(Object.keys(start.parameters).filter((name) => !name.startsWith('TD'))).toEqual([]);
  // A control is built before `selected` is read, so null is enough. The unit comes from the
  // appliance instead of a program name.
  const stop = getWmWdSendCommandPayload(null, 'stopProgram', centre.commands, { ...centre.appliance, unitName: 'TD' });
  expect(stop.parameters).toEqual({ TDonOffStatus: '0' });
});

test('program rules depend on the appliance; invalid JSON counts as no rules', () => {
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  const parts = { parameters: { spinSpeed: '1400' }, ancillaryParameters: { spinSpeed: '1400' } };
  const under = (fixedValue: string, unitConfiguration?: string) =>
    updateTreskProgramRulesParameters({
      ...parts,
      activeAppliance: { unitConfiguration },
      originalCommand: { ancillaryParameters: { programRules: { fixedValue } } },
    });
  // The rule applies only to a stacked appliance, where it lowers 1400 to 1000 in both groups of
  // values. Without a configuration both stay as they are.
  const rules = '{"spinSpeed":{"$installationType":{"stacked":{"fixedValue":"1000"}}}}';
  expect(under(rules, 'stacked')).toEqual({
    parameters: { spinSpeed: '1000' },
    ancillaryParameters: { spinSpeed: '1000' },
  });
  expect(under(rules)).toEqual(parts);
  // Broken rules must return the very same object, not merely an equal one.
  expect(under('{spin', 'stacked').parameters).toBe(parts.parameters);
});
