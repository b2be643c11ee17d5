/*
 * Runs advice through draftOfAdvice and commandToSend and compares the parameters at the end with
 * what was advised. The first group does this for the catalogue's models by appliance type, with
 * guided answers and care rules as input. The tests after it change what a machine offers, to fix
 * which value replaces a missing one. The last ones look at the advice itself: which fabric wins,
 * and which care symbol keeps a garment out.
 */
import { describe, expect, test } from 'vitest';
import { washingMachines } from '@/appliances/catalogue/families/washers';
import { readParameter } from '@/appliances/catalogue/programTable';
import { adviseDishes, adviseDrying, adviseWashing, fabricNames } from '@/appliances/demo/programAdvice';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import type { Machine } from '@/programs/engine/model/draft/ProgramDraft';
import { machineOf } from '@/programs/engine/test/machineOf';
import { careRulesOf } from '@/services/clients/wardrobeSamples';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import { catalogue } from '../../../../../../../cloud/appliances/catalogue';
import { adviceOf } from '../../wardrobe/model/careSymbols';
import { draftOfAdvice, type AdviceKind } from './draftOfAdvice';

/**
 * Gives pairs of id and machine, as test.each needs them, with the id filling the %s of the title.
 * Models without start programs are left out, as no advice could be mapped to a program there.
 */
const machinesOf = (...types: string[]) =>
  Object.values(catalogue)
    .filter(({ record }) => types.includes(record.applianceTypeName))
    .map((model) => [model.id, machineOf(model)] as const)
    .filter(([, { commands }]) => Object.keys(commands.startProgram ?? {}).length > 0);

/** The parameters that a start would send. */
function sent(machine: Machine, kind: AdviceKind, advice: ProgramAdvice) {
  const draft = draftOfAdvice(machine, kind, advice);
  // Fails with the program's name as message, before the assertion in the next line would hide
  // that the draft is missing.
  expect(draft, advice.prName).toBeDefined();
  return commandToSend(machine, draft!).command.parameters;
}

describe('what is advised is what is sent', () => {
  test.each(machinesOf('WM', 'WD', 'LC'))('washing in %s', (_, machine) => {
    const dries = machine.appliance.applianceTypeName === 'WD';
    // One advice for each fabric and colour, and on washer-dryers for each of three dry levels
    // too. That makes six per fabric there and two elsewhere.
    const guided = fabricNames.flatMap((fabric) =>
      ['WHITE', 'DARK'].flatMap((clothColor) =>
        (dries ? ['0', '1', '4'] : ['0']).map((dryLevel) =>
          adviseWashing({ selectedChoices: [fabric], clothColor, dirtyLevel: '3', dryLevel }),
        ),
      ),
    );
    for (const advice of [...guided, ...Object.values(careRulesOf('WM'))]) {
      // A washer may have no dryLevel parameter at all, which counts as not drying. The parameters
      // are strings and the advice holds numbers, hence the conversion below.
      const { temp, spinSpeed, dryLevel = '0' } = sent(machine, 'laundry', advice!);
      expect([temp, spinSpeed, dryLevel].map(Number), advice?.prName).toEqual([
        advice?.temp,
        advice?.spinSpeed,
        advice?.dryLevel ?? 0,
      ]);
    }
    // Advice from a photo has no dry level here, so the draft is opened for washing only. Whatever
    // the program's default is, it must not start drying.
    expect(sent(machine, 'laundryPhoto', { prName: 'MIXED' }).dryLevel ?? '0').toBe('0');
  });

  test.each(machinesOf('TD', 'LC'))('drying in %s', (model, machine) => {
    // The cotton program of this model has codes that start at 12, so level 1 is sent as 12 and
    // level 4 as 15. Adding 11 fits the order 12, 13, 14, 15; in the other order that
    // draftOfAdvice knows, levels 2 and 3 would give 14 and 13.
    const levelOf = ({ prName, dryLevel = 0 }: ProgramAdvice) =>
      model === 'TD-highLevels' && prName === 'PROGRAMS.TD.COTTON' ? dryLevel + 11 : dryLevel;
    const guided = fabricNames.flatMap((fabric) =>
      ['1', '4'].map((dryLevel) => adviseDrying({ selectedChoices: [fabric], dryLevel })),
    );
    for (const advice of [...guided, ...Object.values(careRulesOf('TD'))])
      expect(sent(machine, 'laundry', advice!).dryLevel, advice?.prName).toBe(String(levelOf(advice!)));
  });

  test.each(machinesOf('DW'))('dishes in %s', (_, machine) => {
    const advice = adviseDishes({ selectedChoices: ['PLATES', 'PLASTIC'], dirtyLevel: '3', load: 'HALF' });
    expect(sent(machine, 'dishes', advice)).toMatchObject({ halfLoad: '1', extraDry: '1', temp: '60' });
  });
});

// In the first row 30 degrees and 800 rpm fall between offers, so the next lower ones are taken:
// 20 and 600. In the second row nothing is low enough, so the lowest offers are: 40 and 1000.
test.each([
  ['20|40|60*|90', '600|1000|1400*', '20', '600'],
  ['40|60*', '1000|1400*', '40', '1000'],
])('a washer with %s degrees washes a garment for 30 no hotter than it must', (degrees, speeds, temp, spinSpeed) => {
  // The parameters are overwritten in place below, so this is done on a copy.
  const machine = structuredClone(machineOf(washingMachines.kormel));
  const prName = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
  Object.assign(machine.commands.startProgram![prName]!.parameters!, {
    temp: readParameter(degrees),
    spinSpeed: readParameter(speeds),
  });
  expect(sent(machine, 'laundry', { prName, temp: 30, spinSpeed: 800 })).toMatchObject({ temp, spinSpeed });
});

// Dishes skip the step that lowers values for laundry. With 50 and 75 on offer, that step would
// turn the advised 70 into 50, whereas here 75 is sent.
test('dishes aren’t washed cooler than they must', () => {
  const [, machine] = machinesOf('DW')[0]!;
  const changed = structuredClone(machine);
  Object.assign(changed.commands.startProgram!['PROGRAMS.DW.INTENSIVE']!.parameters!, {
    temp: readParameter('50|75*'),
  });
  expect(sent(changed, 'dishes', { functionalId: 4, temp: 70 })).toMatchObject({ temp: '75' });
});

test('the most delicate fabric decides, and a washer-dryer doesn’t dry it', () => {
  expect(adviseWashing({ selectedChoices: ['COTTON', 'WOOL'], clothColor: 'WHITE', dryLevel: '3' })).toMatchObject({
    prName: 'PROGRAMS.WM_WD.WOOL_HAND_WASH',
    temp: 30,
    dryLevel: 0,
  });
});

// The second argument of adviceOf tells whether the garment goes into a dryer, so DRY_FLAT rules
// out the TD although WASH_40 allows washing. The name 'constructor' exists on every plain object,
// so a careless lookup in the rules would find something for it; it must count as an unknown
// symbol.
test.each([
  [['NO_WASH', 'TUMBLE_LOW'], 'WM', 'NO_WASH'],
  [['WASH_40', 'DRY_FLAT'], 'TD', 'DRY_FLAT'],
  [['constructor', 'IRON_LOW'], 'WM', undefined],
])('the label %j has no program in a %s', (symbols, type, symbol) => {
  expect(adviceOf(symbols, type === 'TD', careRulesOf(type))).toEqual({
    symbol,
    advice: undefined,
    isKeptOut: true,
  });
});

test('a garment that may be washed isn’t kept out for want of a rule', () => {
  expect(adviceOf(['WASH_40', 'TUMBLE_LOW'], false, {}).isKeptOut).toBe(false);
  expect(adviceOf(['WASH_40', 'TUMBLE_LOW'], true, {}).isKeptOut).toBe(false);
});
