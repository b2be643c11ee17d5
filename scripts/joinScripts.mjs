// Metro makes a script for each import(), and one more for each combination of them that shares a module: hundreds,
// most of them tiny, and each costs a request. Here what people need at the same time becomes one script.
import { createHash } from 'node:crypto';
import { globSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

const FOLDER = '_expo/static/js/web';
/** Each import() in a script names its module, and the scripts of its part: its own one first. */
export const PARTS = /"(\d+)":(\["\/_expo\/[^\]]+\])/g;
/** A module ends with its number and those of its imports. */
const MODULE_END = /\},(\d+),(?:\[[\w,]*\]|\{"\d+":[^;]*\})\);\s*$/;
/** Below the modules of a script: tells Expo's loader that it has run to its end. */
const COMPLETION = /^\(function\(\)\{.*__expo_chunk_completion__.*\n?/m;
/** A script with more than this that isn't a feature's own code, such as a library, stays by itself. */
const SMALL = 20_000;

/**
 * Browsers compile a function when it's first called, on the main thread, which the thousands of a start keep busy for
 * longer than anything else. With this line they compile a script while it's still coming, beside the main thread.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

const named = (...names) => new RegExp(`/(${names.join('|')})\\.\\w+$`);

/** What people come to, in this order. What several parts share comes with the first stage that needs it. */
const stages = [
  { name: 'signIn', parts: named('CiamScreen', 'monochrome') },
  { name: 'home', parts: named('subsystems', 'HubScreen', 'AppliancesMicroservice') },
  { name: 'cardLines', parts: named('ActivityInfo\\w+', 'ApplianceCardInteraction[A-Z]{2}', '\\w+CardLine') },
  { name: 'clients', parts: named('\\w+Microservice') },
  {
    name: 'afterHome',
    parts: named(
      'homeRows|arrangement/logic|DelayedParts|Notification(Manager|Common|View)',
      'HubWidgetsSection|HubCompanions|GamificationComponent|NewFeatureBanner',
    ),
  },
  {
    name: 'dashboard',
    parts: named(
      'ApplianceMenuDashboard|DashboardBody|appliance-dashboard/pages/\\w+|withSubject|withHeader',
      '\\w+Menus|dashboardRows|programs/logic',
    ),
    leavesOutFamilies: true,
  },
];
/** Its stage is drawn without it, and shouldn't wait for it. */
const FOLLOWS_ITS_STAGE = named('monochrome');

/** Other features want these without the screens. */
const LOGIC = named('logic', 'dashboardRows');
const FAMILY = /\/appliance-dashboard\/dashboards\//;
const UPPER_FLOOR = /\/src\/(screens|programs|scheduling|account\/[\w-]+)\//;

/** A feature is a folder of the upper floor with a register.ts. Tells of a module the name of the nearest one. */
function featuresAmong(paths) {
  const folders = paths
    .filter((path) => path.endsWith('/register.ts') && UPPER_FLOOR.test(path))
    .map((path) => `${dirname(path)}/`)
    .toSorted((a, b) => b.length - a.length);
  return (path) =>
    folders
      .find((folder) => path.startsWith(folder))
      ?.replace(/.*\/src\/(screens\/(appliance-dashboard\/dashboards\/)?)?(.*)\//, '$3')
      .replaceAll('/', '-')
      // "home.js" is what the first cards wait for.
      .replace(/^home$/, 'home-pages');
}

export const namesOf = (list) => JSON.parse(list).map((address) => basename(address));

/** Tells for each module of a script where it goes. `users` are the parts that need the script. */
function placesOf(name, modules, users, featureOf) {
  const owner = users.find(({ scripts }) => scripts[0] === name);
  if (owner && FOLLOWS_ITS_STAGE.test(owner.path)) return modules.map(() => name);
  /** The one with the feature's logic if that needs the module, else the one with its screens. */
  const scriptOf = (feature) => `${feature}${users.some(({ path }) => LOGIC.test(path)) ? '-logic' : ''}.js`;

  const stage = stages.find(({ parts }) => users.some(({ path }) => parts.test(path)));
  // The start asks for some of the home's modules by themselves, and must not get the whole home with them.
  if (stage?.name === 'home' && owner && !stage.parts.test(owner.path)) return modules.map(() => name);
  if (stage)
    return modules.map(({ path }) =>
      stage.leavesOutFamilies && FAMILY.test(path) ? scriptOf(featureOf(path)) : `${stage.name}.js`,
    );

  const features = new Set(users.map(({ path }) => featureOf(path)));
  const onlyUser = features.size === 1 ? [...features][0] : undefined;
  const size = modules.reduce((sum, { path, text }) => sum + (featureOf(path) ? 0 : text.length), 0);
  // What the lower floor loads for itself alone, such as one drawing, stays by itself too.
  const isAlone = size > SMALL || (owner && !featureOf(owner.path) && features.size === 1);
  return modules.map(({ path }) => {
    const feature = featureOf(path) ?? (isAlone ? undefined : onlyUser);
    if (feature) return scriptOf(feature);
    return isAlone ? name : 'common.js';
  });
}

function modulesOf(text, paths) {
  return text
    .replace(COMPLETION, '')
    .split(/^(?=__d\()/m)
    .map((module) => {
      const path = paths[MODULE_END.exec(module)?.[1]];
      if (!path) throw new Error(`Not a module that Metro has listed: …${module.slice(-200)}`);
      return { path, text: `${module.trimEnd()}\n` };
    });
}

/** The new scripts by their names, and for each former script the names of those that have taken its modules. */
export function regroup(scripts, paths) {
  const parts = [...scripts.values()]
    .flatMap((text) => [...text.matchAll(PARTS)])
    .map(([, id, list]) => ({ path: paths[id], scripts: namesOf(list) }));
  const featureOf = featuresAmong(paths);
  const joined = new Map();
  const takenBy = new Map();
  const completions = new Map();

  for (const [name, text] of scripts) {
    const users = parts.filter((part) => part.scripts.includes(name));
    const completion = COMPLETION.exec(text)?.[0];
    // The page's own scripts and the workers are nobody's part, and stay as they are.
    if (users.length === 0 || !completion || !text.startsWith('__d(')) {
      joined.set(name, text);
      continue;
    }
    const modules = modulesOf(text, paths);
    const places = placesOf(name, modules, users, featureOf);
    for (const [index, place] of places.entries()) {
      joined.set(place, (joined.get(place) ?? '') + modules[index].text);
      completions.set(place, completion);
    }
    takenBy.set(name, places);
  }
  for (const [name, completion] of completions) joined.set(name, joined.get(name) + completion);
  return { joined, takenBy };
}

/** Changes the browser bundle in the folder `target`. `paths` are those of the modules, by their numbers. */
export function joinScripts(target, paths) {
  const folder = join(target, FOLDER);
  const names = globSync('*.js', { cwd: folder }).toSorted();
  const { joined, takenBy } = regroup(
    new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')])),
    paths.map((path) => path.replaceAll('\\', '/')),
  );

  // Browsers keep scripts for good, so other scripts need other addresses.
  const version = createHash('md5')
    .update(JSON.stringify([...joined]))
    .digest('hex');
  const readdress = (text) =>
    text
      .replace(PARTS, (_, id, list) => {
        const files = new Set(namesOf(list).flatMap((name) => takenBy.get(name) ?? name));
        return `"${id}":${JSON.stringify([...files].map((name) => `/${FOLDER}/${name}`))}`;
      })
      .replaceAll(`/${FOLDER}/`, `/${FOLDER}-${version}/`);
  rmSync(folder, { recursive: true });
  mkdirSync(`${folder}-${version}`);
  for (const [name, text] of joined) writeFileSync(join(`${folder}-${version}`, name), COMPILE_AHEAD + readdress(text));
  const page = join(target, 'index.html');
  writeFileSync(page, readdress(readFileSync(page, 'utf8')));
}
