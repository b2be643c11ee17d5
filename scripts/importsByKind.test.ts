/*
 * Calls the handlers of the import rule directly, with a stub for the linter's context, and counts
 * what they report. The tables pair an imported name with an importing file and the expected
 * count. Only the last test reads the real sources: it passes their imports to climb and compares
 * the totals per pair with climbing.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import plugin, { climb, climbing } from './importsByKind.mjs';

const source = join(import.meta.dirname, '../src');

function objectionsTo(
  name: string,
  importer: string,
  importKind = 'value',
  form: 'ImportDeclaration' | 'ImportExpression' = 'ImportDeclaration',
) {
  const reports: { message: string }[] = [];
  // The rule gets nothing but a file name and a report function. The importer is given relative to
  // src and made absolute here.
  const rule = plugin.rules['imports-by-kind'].create({
    filename: join(source, importer),
    report: (report: { message: string }) => reports.push(report),
  });
  rule[form]({ source: { value: name }, importKind });
  return reports.length;
}

// The importer matters as much as the name: expo-camera is reported in CiamScreen.tsx but accepted
// in platform/camera/camera.ts.
test.each([
  ['@/account/state/authSlice', 'appliances/model/Brand.ts', 1],
  ['@/services/HttpService', 'account/state/authSlice.ts', 1],
  ['@/screens/home/MyAppliancesScreen', 'account/components/AccountPage.tsx', 1],
  ['../sign-in/CiamScreen', 'account/components/AccountPage.tsx', 1],
  ['@/app/shell/store', 'account/startUp.ts', 1],
  ['@/services/HttpService', 'app/core/logger.ts', 1],
  ['expo-camera', 'account/sign-in/CiamScreen.tsx', 1],
  ['react', 'appliances/model/Brand.ts', 1],
  ['@/app/core/logger', 'appliances/model/Brand.ts', 0],
  ['@/appliances/model/Brand', 'account/state/authSlice.ts', 0],
  ['@/account/state/authSlice', 'session/registerDevice.ts', 0],
  ['@/session/geofence/model/geofence', 'app/frame/files/withSession.ts', 1],
  ['expo-camera', 'platform/camera/camera.ts', 0],
  ['react-native-svg', 'account/components/AccountPage.tsx', 0],
])('%s from %s: %i objections', (name, importer, count) => {
  expect(objectionsTo(name, importer)).toBe(count);
});

// The order has a direction: hubsEpics.ts may not import programsSlice, while
// programs/listEpics.ts may import hubsEpics.
test.each([
  ['@/screens/home/model/mapPhaseToCardStatus', 'services/HttpService.ts', 1],
  ['@/programs/state/programsSlice', 'appliances/listEpics.ts', 1],
  ['../../scheduling/model/schedulingInfo', 'app/frame/requestEpic.ts', 1],
  ['@/services/model/endpoint', 'screens/home/hubsEpics.ts', 0],
  ['@/programs/state/programsSlice', 'screens/home/hubsEpics.ts', 1],
  ['../../robot/state/robotSlice', 'screens/appliance-dashboard/dashboards/ovens/model/ovens.ts', 1],
  ['@/screens/home/hubsEpics', 'programs/listEpics.ts', 0],
  ['../ovens/register', 'screens/appliance-dashboard/dashboards/robot/register.ts', 0],
  ['@/screens/home/register', 'app/shell/subsystems.ts', 0],
])('the order of the rooms holds for values, types and import() alike: %s from %s', (name, importer, count) => {
  expect(objectionsTo(name, importer)).toBe(count);
  expect(objectionsTo(name, importer, 'type')).toBe(count);
  expect(objectionsTo(name, importer, 'value', 'ImportExpression')).toBe(count);
});

// The same import as a value is expected to be reported, in the first table.
test('models may use the types of React', () => {
  expect(objectionsTo('react', 'appliances/model/Brand.ts', 'type')).toBe(0);
});

test('exactly as many imports go to a higher room as are listed', () => {
  const listed: Record<string, number> = climbing;
  const found: Record<string, string[]> = {};
  for (const file of globSync('**/*.{ts,tsx}', { cwd: source })) {
    if (/\.(test|stories)\./.test(file)) continue;
    const text = readFileSync(join(source, file), 'utf8');
    // Matches static imports, import() and imports for side effects, in single quotes only. The m
    // flag lets ^ match at the start of each line.
    for (const [, name = ''] of text.matchAll(/(?:\bfrom |\bimport\(|^import )'([^']+)'/gm)) {
      const pair = climb(name, join(source, file));
      if (pair) (found[pair] ??= []).push(`${file} imports ${name}`);
    }
  }
  const pairs = Object.keys(found).toSorted();
  // Keeps the imports of the pairs whose count differs, for the failure message. A new pair has no
  // listed count, so all its imports appear.
  const changed = pairs.flatMap((pair) => (found[pair]?.length === listed[pair] ? [] : found[pair]));
  // Fewer imports than listed fail as well, so the list has to shrink with them. Arrays are
  // compared in order, so climbing must keep its pairs sorted.
  expect(
    pairs.map((pair) => `${pair}: ${found[pair]?.length}`),
    ['What is there now:', ...changed].join('\n'),
  ).toEqual(Object.entries(listed).map(([pair, count]) => `${pair}: ${count}`));
});
