/*
 * Checks the rules for cooking programs in three groups: settings and drafts, the cap of the
 * temperature, and the lists of programs. The definitions are written as short notes that
 * `program` turns into commands with readCommand, so each test shows only the parameters that
 * matter to it. Nothing is rendered or sent.
 */
import { describe, expect, test } from 'vitest';
import { readCommand, type Notes } from '@/appliances/catalogue/programTable';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { ancillaryValues, mapCommandParameters } from '@/appliances/model/commandValues';
import { CookingSeriesVersion as line } from '@/appliances/model/series';
import { convertMinutesToHHMM } from '../../options/model/convertMinutesToHHMM';
import { offerFor, openingValue, settingsOf } from '../../options/model/cookingSettings';
import { durationWheels, withLarge } from '../../options/model/durationWheels';
import { cooksWithProbe, openCookingDraft, withProbeChoice } from './cookingDraft';
import { cookingSuggestion } from './cookingSuggestion';
import { runnablePrograms, specialPrograms, type ListFacts } from './ovenProgramLists';
import { temperatureCap, type ProbeFacts } from './probeRules';
import { filterProgramsFromRecipes, getSpecialList, getStandardList, sortBySpecial } from './programFamilies';

/**
 * In the notes, '10..150/5=40' is a range from 10 to 150 in steps of 5 with 40 as the default, and
 * '0*|1' is a choice with its default starred. A leading '+' makes an ancillary parameter.
 */
const program = (programName: string, notes: Notes): CommandDefinition => ({ programName, ...readCommand(notes) });
/**
 * One string of names makes a wrong order fail as well as a wrong selection.
 */
const namesOf = (programs: readonly CommandDefinition[]) => programs.map(({ programName }) => programName).join(' ');

describe('the settings', () => {
  const roast = program('roast', {
    tempSel: '50..250/5=180',
    prTime: '10..150/5=40',
    preheatStatus: 'on',
    delayTime: '0..1440/1=0',
    tempSelEmployedProbe1: '0..95/1=0',
    zoneEmployedProbe1: '0*|1|3',
    '+probe': '0*|1',
  });

  test('no turn of the two wheels leaves the range', () => {
    const offer = offerFor('DURATION', { program: roast });
    // 130 minutes are 2h 10m. The small wheel ends at 30 because 2h 30m is the limit of 150.
    expect(durationWheels(offer, 130)).toEqual({ large: [0, 1, 2], small: [0, 5, 10, 15, 20, 25, 30] });
    // From 55, two hours would make 175, which is cut to 150. From 60, no hours would leave 0,
    // which is raised to the minimum of 10. From 40, one hour makes 100 and fits.
    expect([withLarge(offer, 55, 2), withLarge(offer, 60, 0), withLarge(offer, 40, 1)]).toEqual([150, 10, 100]);
  });

  test('a wheel opens on something that is offered', () => {
    const bounds = { program: roast, maxTemperatureFromProgramRules: 230 };
    // 250 is in the program's range but above the cap of 230 from the rules.
    expect(openingValue('TEMPERATURE', { tempSel: '250' }, bounds)).toBe(230);
    // A target of 0 means cooking without the probe, so it isn't used as the opening temperature.
    expect(openingValue('TEMPERATURE_TARGET_PROBE', { tempSelEmployedProbe1: '0' }, bounds)).toBe(74);
    // Here 0 is a real choice and must not be replaced by the default.
    expect(openingValue('PREHEAT', { preheatStatus: '0' }, bounds)).toBe(0);
  });

  test('of a former start only the settings are taken, within the bounds', () => {
    // 'hot' isn't a number, so the temperature keeps its default of 180, and 600 minutes are cut
    // to 150. The delay and the recipe aren't copied at all.
    const parameters = { tempSel: 'hot', prTime: '600', preheatStatus: '0', delayTime: '90', recipeId: '83' };
    expect(openCookingDraft({ command: { parameters } }, roast).command.parameters).toEqual({
      ...mapCommandParameters(roast.parameters),
      prTime: '150',
      preheatStatus: '0',
    });
  });

  test('a probe leaves the preheating on, and once switched off again nothing in the command', () => {
    const plain = openCookingDraft({}, roast);
    // The zone becomes 3 because that is the last one the roast offers.
    const probed = withProbeChoice(plain, roast, { target: 62, idProbe: '7' });
    expect(probed.command).toMatchObject({
      parameters: {
        tempSelEmployedProbe1: '62',
        zoneEmployedProbe1: '3',
        idEmployedProbe1: '7',
        preheatStatus: plain.command.parameters.preheatStatus,
      },
      ancillaryParameters: { probe: '1' },
    });
    expect([cooksWithProbe(plain), cooksWithProbe(probed)]).toEqual([false, true]);
    // Target 0 outweighs the id that is passed along: zone and flag return to 0. The roast defines
    // no `idEmployedProbe1`, so the id becomes undefined, which toEqual treats like a missing
    // property.
    expect(withProbeChoice(probed, roast, { target: 0, idProbe: '7' })).toEqual(plain);
  });

  test('a microwave tells the level of its grill from a temperature', () => {
    const rows = (notes: Notes) => settingsOf({ program: program('', notes), isMWProgram: true });
    // Listed levels make a grill level, a range makes a temperature. A weight fixed at 0 gets no
    // row, while a power fixed at 600 does.
    expect(rows({ tempSel: '1|2|3*', prTime: '60' })).toEqual(['TEMP_GRILL_LEVEL', 'DURATION']);
    expect(rows({ tempSel: '40..230/10=180', weight: '0', powerSel: '600' })).toEqual(['TEMPERATURE', 'POWER']);
  });

  test('durations and advice in words', () => {
    // 0 gives an empty text, and full hours omit the minutes.
    expect([0, 59, 60, 61, 180].map(convertMinutesToHHMM)).toEqual(['', '59m', '1h', '1h 1m', '3h']);
    // Only the last word is compared, which leaves the translated text in front of the level out
    // of the test.
    const texts = (suggestionsParamsMW: Record<string, unknown>) =>
      cookingSuggestion({ suggestionsParamsMW }).map(({ text }) => text.split(' ').at(-1));
    expect(texts({ suggestionLevel: '1;3;4' })).toEqual(['1,3,4']);
    expect(texts({ suggestionLevel: 2, suggestion: '', suggestionAccessory: 'Rack' })).toEqual(['2', 'Rack']);
  });
});

describe('the cap of the temperature', () => {
  const wired = { supportsWiredProbe: true };
  // Each row has the facts, the limits without and with the probe, the temperature setting and the
  // expected cap. A chosen probe goes before an empty plug, so the fifth row gives 90 and the
  // fourth 250. '0' is too short to count as a limit and 'abc' isn't a number, so both fall back
  // to the range's 280. The fixed '40' has no range to fall back to, which leaves 0, meaning no
  // limit.
  test.each<[Partial<ProbeFacts>, string, string, string, number]>([
    [{}, '250', '90', '50..280/5=180', 250],
    [{ withProbe: true }, '250', '90', '50..280/5=180', 90],
    [{ ...wired, isWiredProbeConnected: true }, '250', '90', '50..280/5=180', 90],
    [wired, '250', '90', '50..280/5=180', 250],
    [{ ...wired, withProbe: true }, '250', '90', '50..280/5=180', 90],
    [{}, '0', '90', '50..280/5=180', 280],
    [{ withProbe: true }, '250', 'abc', '50..280/5=180', 280],
    [wired, '0', '', '40', 0],
  ])('%o with the limits "%s" and "%s" on %s is %i', (facts, plain, probed, tempSel, cap) => {
    // The position in the list tells the limits apart: index 0 is without the probe, index 1 with
    // it. The rules are passed as JSON text, so reading them is tested too.
    const rules = JSON.stringify({ tempSel: { probe: [{ maximumValue: plain }, { maximumValue: probed }] } });
    const definition = program('', { tempSel, '+programRules': rules });
    const selected = { command: { ancillaryParameters: ancillaryValues(definition.ancillaryParameters) } };
    const none = { supportsWiredProbe: false, isWiredProbeConnected: false };
    expect(temperatureCap(selected, definition, { ...none, withProbe: false, ...facts })).toBe(cap);
  });
});

describe('the lists', () => {
  const visible = { '+remoteVisible': '1' };
  // Each program covers one case: 'fan' leaves the probe open, 'grill' rules it out, 'roast' has
  // it fixed on and 'bake' doesn't mention it. 'pyro' isn't remotely visible, and 'old' says
  // nothing about its visibility.
  const programs = [
    program('fan', { ...visible, '+probe': '0*|1' }),
    program('grill', { ...visible, '+probe': '0', tempSelEmployedProbe1: '0' }),
    program('roast', { ...visible, '+probe': '1', '+programFamily': 'special*' }),
    program('bake', { ...visible, '+programFamily': 'guided*' }),
    program('pyro', { '+remoteVisible': '0', '+programFamily': 'special*' }),
    program('old', {}),
  ];

  // In the second row 'roast' drops out because its probe is fixed, while 'old' stays because a
  // missing visibility is accepted there. In the third the same probe has no effect, as the oven
  // isn't connected. In the fourth 'grill' goes because its core temperature is fixed at 0. The
  // last two rows differ only in the brand, which decides whether 'pyro' and 'old' are hidden.
  test.each<[Partial<ListFacts>, string, string]>([
    [{}, 'fan grill roast bake pyro old', 'roast'],
    [{ seriesVersion: line.QEM, isProbeMeasuring: true }, 'fan bake old', ''],
    [{ seriesVersion: line.NQS, isProbeMeasuring: true, isConnected: false }, namesOf(programs), 'roast'],
    [{ isWiredProbeConnected: true }, 'fan roast bake', 'roast'],
    [{ seriesVersion: line.ZT4_EVO, brand: 'tresk' }, 'fan grill roast bake', 'roast bake'],
    [{ seriesVersion: line.ZT4_EVO, brand: 'pelva' }, namesOf(programs), 'roast bake'],
  ])('an oven with %o', (own, all, special) => {
    const facts = { isConnected: true, isProbeMeasuring: false, isWiredProbeConnected: false, ...own };
    expect(namesOf(runnablePrograms(programs, facts))).toBe(all);
    expect(namesOf(specialPrograms(programs, facts))).toBe(special);
  });

  test('a microwave', () => {
    // The visibility is the number 1 here, not the text '1', and has to count just the same.
    const byNumber = { programName: 'number', ancillaryParameters: { remoteVisible: { fixedValue: 1 } } };
    const all = [...programs, byNumber, program('soup', { ...visible, '+programFamily': 'special*|recipe' })];
    expect(namesOf(getStandardList(all))).toBe('fan grill bake number');
    expect(namesOf(getSpecialList(all))).toBe('roast soup');
    expect(namesOf(filterProgramsFromRecipes(all))).toBe(`${namesOf(programs)} number`);
    // Sorting moves the special programs to the front in their existing order and hides none, so
    // 'pyro' is among them.
    expect(namesOf(sortBySpecial(all))).toMatch(/^roast pyro soup /);
  });
});
