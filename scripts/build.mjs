// Bundles the app for browsers and phones into dist/web, dist/ios and dist/android, all at once.
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildIfNeeded } from './expo.mjs';
import './generate.mjs';
import { joinScripts } from './joinScripts.mjs';
import { writeLicences } from './licences.mjs';

const dist = join(import.meta.dirname, '../dist');
const argsFor = (platform) => (folder) => ['export', '--platform', platform, '--output-dir', folder];
const moduleListIn = (folder) => join(folder, 'modules.json');

/** Completes a bundle by the licence texts of its libraries. Returns the paths of its modules. */
function finish(folder) {
  const modules = JSON.parse(readFileSync(moduleListIn(folder), 'utf8'));
  rmSync(moduleListIn(folder));
  writeLicences(join(folder, 'licences.txt'), modules);
  return modules;
}

export const buildWeb = ({ target = join(dist, 'web'), project = '.', sources = ['{src,public}/**'] } = {}) =>
  buildIfNeeded({
    title: 'browsers',
    target,
    sources: [...sources, 'scripts/{build,headStart,licences,*Scripts}.mjs', 'scripts/metro/*'],
    args: (folder) => [...argsFor('web')(folder), project],
    // Phones load the modules unchanged; for browsers unused code is removed by tree shaking.
    env: (folder) => ({
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      KUV_MODULE_LIST: moduleListIn(folder),
    }),
    finish: (folder) => joinScripts(folder, finish(folder)),
    isUrgent: true,
  });

const buildPhone = (platform) =>
  buildIfNeeded({
    title: platform,
    target: join(dist, platform),
    sources: ['src/**', 'scripts/{build,licences}.mjs'],
    args: argsFor(platform),
    env: (folder) => ({ KUV_MODULE_LIST: moduleListIn(folder) }),
    finish,
  });

if (import.meta.main) {
  const builds = { web: buildWeb(), ios: buildPhone('ios'), android: buildPhone('android') };
  await Promise.allSettled(Object.values(builds));
  for (const [platform, build] of Object.entries(builds)) {
    await build.then(
      () => console.log(`Done: dist/${platform}`),
      ({ message }) => {
        console.error(`Failed: dist/${platform}, which is as it was\n${message}`);
        process.exitCode = 1;
      },
    );
  }
}
