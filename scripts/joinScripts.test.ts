/*
 * Checks regroup on a small invented bundle, without Metro or a build folder. The scripts, module
 * ids and paths all derive from one table of files, so their order must agree. A second test reads
 * the real register.ts files and compares their imports with the name patterns of a stage.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { regroup, stages } from './joinScripts.mjs';

const families = '/kuv/src/screens/appliance-dashboard/dashboards';
const files = {
  index: '/kuv/src/app/shell/index.ts',
  wineList: `${families}/wine/WineListScreen.tsx`,
  wineProfile: `${families}/wine/WineProfileScreen.tsx`,
  fridge: `${families}/food/FridgeScreen.tsx`,
  foodLogic: `${families}/food/logic.ts`,
  foodSlice: `${families}/food/state/foodSlice.ts`,
  button: '/kuv/src/_shared/design-system/components/Button.tsx',
  chart: '/kuv/node_modules/chart/index.js',
};
/**
 * A register.ts is what makes a folder a feature. These paths come after the modules' own, so they
 * don't shift the ids.
 */
const registers = ['wine', 'food'].map((family) => `${families}/${family}/register.ts`);
type Name = keyof typeof files;
const names = Object.keys(files) as Name[];
const END = '(function(){var k="__expo_chunk_completion__";})();\n';

/**
 * The id is the position in names. The 30,000 spaces put chart above the 20,000 at which code
 * outside the features keeps its own script.
 */
const moduleOf = (name: Name, imports = '[]') =>
  `__d(function(){/*${name}*/${' '.repeat(['chart', 'fridge'].includes(name) ? 30_000 : 0)}},${names.indexOf(name)},${imports});\n`;

test('a feature’s screens become one script, which its logic does without, and none holds anything of another family', () => {
  const parts: [Name, Name[]][] = [
    ['wineList', ['button', 'foodSlice']],
    ['wineProfile', ['chart']],
    ['fridge', ['button', 'foodSlice']],
    ['foodLogic', ['foodSlice']],
  ];
  // The part's own script has to come first in its list, as regroup finds the owner by that.
  const lists = parts.map(([own, shared]) => [names.indexOf(own), [own, ...shared].map((name) => `/_expo/${name}`)]);
  const imports = JSON.stringify({ 0: 1, paths: Object.fromEntries(lists) });
  const scripts = new Map(names.map((name) => [name, moduleOf(name, name === 'index' ? imports : '[]') + END]));

  const { joined } = regroup(scripts, [...Object.values(files), ...registers]);
  const modulesIn = (text: string) => names.filter((name) => text.includes(`/*${name}*/`));
  // Joining fridge with foodSlice would save food one request, worth 38,000, but cost the two
  // other users 30,000 each, so they stay apart. The tiny foodLogic does join foodSlice.
  expect(Object.fromEntries([...joined].map(([name, text]) => [name, modulesIn(text)]))).toEqual({
    index: ['index'],
    'wine.js': ['wineList', 'wineProfile'],
    'food.js': ['fridge'],
    'food-shared.js': ['foodLogic', 'foodSlice'],
    'common-shared.js': ['button'],
    chart: ['chart'],
  });
  // The first completion is also the end of the text, so there is exactly one, after all modules.
  for (const text of joined.values()) expect(text.indexOf(END)).toBe(text.length - END.length);
});

test('what the home’s cards load by type has a name by which it joins their script', () => {
  const source = join(import.meta.dirname, '../src');
  const loaded = globSync('**/register.ts', { cwd: source }).flatMap((file) =>
    [
      ...readFileSync(join(source, file), 'utf8').matchAll(
        /card(?:Lines|Interactions)\.with\(\{.*?import\('(.*?)'\)/gs,
      ),
    ].map((match) => match[1]),
  );
  // Without this, a pattern that finds nothing would let the next check pass on an empty list.
  expect(loaded.length).toBeGreaterThan(5);
  const { parts } = stages.find(({ name }) => name === 'cardLines')!;
  expect(loaded.filter((file) => !parts.test(`/${file}.tsx`))).toEqual([]);
});
