/*
 * Checks the help tutorials without drawing them: which flow is chosen for an appliance, which
 * steps end it, and which remedies its fault codes lead to. The tests about endings join three
 * parts as the app does, from the chosen flow's ending to the steps after the last slide and those
 * after a confirmation. The tests about faults pass split codes on to the search for remedies.
 */
import { expect, test } from 'vitest';
import type { Appliance } from '@/appliances/model/Appliance';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { faultCatalogueOf } from '@/services/clients/faultCatalogues';
import texts from '../texts/en.json';
import { afterConfirmation, afterLastSlide, type Situation } from './endings';
import { faultCodesOf, remediesFor } from './faults';
import { helpFlowFor } from './helpFlows';

/**
 * With `hasFault` false, a tutorial that matches no row gets the flow about the connection.
 */
const flowOf = (tutorial: string, applianceTypeName: Appliance['applianceTypeName'], series?: string) =>
  helpFlowFor({
    tutorial,
    appliance: { macAddress: 'a', applianceTypeName, series },
    hasFault: false,
    mayBeInstalling: false,
  });

// A tutorial without a row would fall back to troubleshooting and come back under that name, so
// the first check catches a forgotten row. The second finds slide texts that the English file
// lacks.
test.for(Object.values(TutorialParamsApplianceHelp))('%s has slides of its own, with texts', (tutorial) => {
  const flow = flowOf(tutorial, 'TD');
  expect(flow.tutorial).toBe(tutorial);
  expect(Object.keys(texts)).toEqual(
    expect.arrayContaining(flow.slides.flatMap(({ title, description }) => [title, description])),
  );
});

test('no help restarts an appliance that may be installing an update', () => {
  const appliance = { macAddress: 'a', applianceTypeName: 'TD' } as const;
  // The first list of titles is for an appliance that can be restarted, the second for one that
  // may be installing. The first must contain the restart, or its absence from the second would
  // prove nothing.
  const titles = [false, true].map((mayBeInstalling) =>
    Object.values(TutorialParamsApplianceHelp)
      .flatMap((tutorial) => helpFlowFor({ tutorial, appliance, hasFault: false, mayBeInstalling }).slides)
      .map(({ title }) => title),
  );
  expect(titles.map((all) => all.includes('HELP_SLIDE.RESTART.TITLE'))).toEqual([true, false]);
});

/**
 * Opened from the maintenance page. This changes where several endings lead.
 */
const fromMaintenance = { hasCategory: true };
/**
 * The code alone isn't enough: the last rows show that the type must be AC and that it must be the
 * first time.
 */
const firstMaintenance = { errorCodes: ['20000'] };

// The last column lists the steps in the order they run, with those after `ask` assuming that the
// person confirms. Rows without `ask` end right after the last slide.
test.for<[string, Appliance['applianceTypeName'], Partial<Situation> & { series?: string }, string]>([
  ['FILTER_CLEANING', 'WM', {}, 'ask toDashboard completeClaim'],
  ['FILTER_CLEANING', 'WM', fromMaintenance, 'ask back completeClaim'],
  ['FILTER_CLEANING', 'AC', {}, 'ask toMaintenance completeClaim'],
  ['FILTER_CLEANING', 'AS', {}, 'recordCoilDust back'],
  ['SPRAY_ARMS', 'DW', {}, 'ask resetCounter toMaintenance'],
  ['SPRAY_ARMS', 'DW', { isInAppliance: false }, 'ask resetCounter toHome'],
  ['FILTER_REPLACE', 'REF', {}, 'resetWaterFilter'],
  ['FILTER_REPLACE', 'AP', {}, 'back'],
  ['FILTER_REPLACE', 'AP', fromMaintenance, 'ask resetCounter toMaintenance'],
  ['WATER_TANK', 'TD', { series: '4k1' }, 'askAboutTank'],
  ['WATER_TANK', 'TD', {}, 'back'],
  ['WATER_TANK', 'TD', fromMaintenance, 'toMaintenanceTab'],
  ['troubleshooting', 'AC', firstMaintenance, 'ask recordFirstTroubleshooting toMaintenance'],
  ['troubleshooting', 'AC', { ...firstMaintenance, hasTroubleshotBefore: true }, 'ask toDashboard'],
  ['troubleshooting', 'WM', firstMaintenance, 'ask toDashboard'],
])('how %s ends for %s with %o', ([tutorial, applianceType, given, steps]) => {
  const { ending } = flowOf(tutorial, applianceType, given.series);
  // The usual case is an appliance page below the flow, no category and no faults. Each row's own
  // values are spread later and override these.
  const usual = { hasCategory: false, isInAppliance: true, errorCodes: [], hasTroubleshotBefore: false };
  const situation = { ending, applianceType, ...usual, ...given };
  const first = afterLastSlide(situation);
  // The steps for a confirmation are added only if the flow asks, as they would run only then.
  expect([...first, ...(first.includes('ask') ? afterConfirmation(situation) : [])].join(' ')).toBe(steps);
});

// Both units share the type LC, so only `unitName` can tell their filters apart.
test.for([
  ['WM', 'filterCleaning'],
  ['TD', 'lintFilter'],
] as const)('the filter help of a laundry centre’s %s resets %s', ([unitName, counter]) => {
  const appliance = { macAddress: 'a', applianceTypeName: 'LC', unitName } as const;
  const flow = helpFlowFor({ tutorial: 'FILTER_CLEANING', appliance, hasFault: false, mayBeInstalling: false });
  expect(flow).toMatchObject({ ending: 'completion', counter });
});

test('a remedy is found by its code, and only for its own type of appliance', () => {
  const remedy = { errorCode: '07', title: 'Too little air', steps: [] };
  const answer = { applianceType: 'TD', remedies: [remedy] };
  // Only leading zeros are dropped: "E07" and "07" both become "7", while "70" stays as it is and
  // finds nothing. So the remedy appears once.
  expect(remediesFor(answer, 'TD', faultCodesOf({ errorCode: ['00', 'E07', '70'] }))).toEqual([remedy]);
  expect(remediesFor(answer, 'WM', ['07'])).toEqual([]);
  // An answer of the wrong shape counts as one without remedies and must not throw.
  expect(remediesFor({ applianceType: 'TD', remedies: null }, 'TD', ['07'])).toEqual([]);
});

// Masks are hexadecimal with a bit for each fault: "0A" is 10, or 2 + 8, and "0C" is 12, or 4 + 8.
// "E07" isn't split although TD reports masks, because "E0" marks a single fault. IH reports no
// masks, so its codes stay whole.
test.each([
  ['IH', ['2', '5'], ['2', '5']],
  ['REF', ['0003'], ['01', '02']],
  ['AP', ['05'], ['01', '04']],
  ['AW', ['0A'], ['02', '08']],
  ['TD', ['E07'], ['E07']],
  ['TD', ['0C'], ['04', '08']],
])('%s reports the faults %j, which are %j', (type, errorCode, single) => {
  expect(faultCodesOf({ errorCode }, type)).toEqual(single);
});

test('a washer with two faults is first told what to do about water in its base, also if only the fault check knows', () => {
  const drain = { errorCode: '04', title: 'It doesn’t drain', steps: [] };
  // "0C" splits into "04" and "08". For a washer "08" is the leak, so it's moved to the front.
  const codes = faultCodesOf({ errorCode: '0C' }, 'WM');
  // The cloud's answer covers only "04", so the text for "08" has to come from the catalogue.
  const found = remediesFor(
    { applianceType: 'WM', remedies: [drain] },
    'WM',
    codes,
    faultCatalogueOf({ applianceType: 'WM' }),
  );
  expect(found.map(({ title }) => title)).toEqual(['SMART_CHECK_UP.FAULT.LEAK.TITLE', drain.title]);
});
