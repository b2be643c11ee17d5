// Metro creates a script for each import(), and another for each combination of them that shares a module: hundreds,
// most of them tiny, and each costs a request. This joins the scripts that are needed at the same time.
import { createHash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { withHeadStart } from './headStart.mjs';
import { packScripts } from './packScripts.mjs';

const FOLDER = '_expo/static/js/web';
/** Each import() in a script contains the module's id and the URLs of its scripts, the module's own one first. */
const PARTS = /"(\d+)":(\["\/_expo\/[^\]]+\])/g;
/** The end of a module in a script: its id and the ids of its imports. */
const MODULE_END = /\},(\d+),(?:\[[\w,]*\]|\{"\d+":[^;]*\})\);\s*$/;
/** Comes after the modules of a script, and tells Expo's loader that the script has run completely. */
const COMPLETION = /^\(function\(\)\{.*__expo_chunk_completion__.*\n?/m;
/** Larger scripts that aren't a feature's own code, such as libraries, aren't joined. */
const SMALL = 20_000;

/**
 * By default browsers compile a function when it's first called, on the main thread, which takes more time at the start
 * than anything else. With this line they compile the whole script while it's downloading, on another thread.
 */
export const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

const named = (...names) => new RegExp(`/(${names.join('|')})\\.\\w+$`);

/**
 * The stages of the app's start, in order. A module that several parts share belongs to the first stage that needs it.
 */
export const stages = [
  { name: 'signIn', parts: named('CiamScreen', 'monochrome') },
  // The sign-in clears the cache, and shouldn't load the home for that.
  { name: 'session', parts: named('CacheService') },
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
      'ApplianceMenuDashboard|prepareDashboards|withSubject|withHeader|onboardingLoaders|DashboardBannerOta',
      '(configuration|modules)/dashboardRows|(hints|support/maintenance)/logic',
    ),
  },
];
/** The scripts that the HTML page requests itself, besides the first one. */
const FIRST_SCREENS = {
  signIn: named('CiamScreen'),
  home: named('subsystems', 'HubScreen', 'AppliancesMicroservice', 'app\\.en'),
};
/** Not needed for the first render of its stage, which therefore doesn't wait for it. */
const FOLLOWS_ITS_STAGE = named('monochrome');

/** Parts of a feature that are needed together. All other parts are its screens. */
const occasions = [
  { suffix: '-logic', parts: named('logic') },
  { suffix: '-dashboard', parts: named('\\w+Dashboard', 'DashboardBody', 'dashboardRows', '\\w+Menus') },
];
/** "laundry-features" belongs to the laundry family; tariffs and solar plans belong to no single family. */
const familyOf = ({ path }) => /\/appliance-dashboard\/dashboards\/(?!energy\/)([^/]+?)(-features)?\//.exec(path)?.[1];
const UPPER_FLOOR = /\/src\/(screens|programs|scheduling|account\/[\w-]+)\//;

/**
 * A feature is a folder of the upper floor with a register.ts. Returns a function that finds the feature of a module:
 * the closest such folder.
 */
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

const sizeOf = (modules) => modules.reduce((sum, { text }) => sum + text.length, 0);
const namesOf = (list) => JSON.parse(list).map((address) => basename(address));

/**
 * The script that a whole Metro script goes into, or undefined if it's to be packed. `users` are the parts that need
 * it.
 */
function fixedPlaceOf(name, modules, users, featureOf) {
  const owner = users.find(({ scripts }) => scripts[0] === name);
  if (owner && FOLLOWS_ITS_STAGE.test(owner.path)) return name;

  const stage = stages.find(({ parts }) => users.some(({ path }) => parts.test(path)));
  // At the start some of the home's modules are loaded separately, and that must not load the whole home.
  if (stage?.name === 'home' && owner && name.startsWith('__shared')) return 'session.js';
  if (stage) return `${stage.name}.js`;
  return sizeOf(modules.filter(({ path }) => !featureOf(path))) > SMALL ? name : undefined;
}

/** The user of a part: a feature with its occasion or, on the lower floor, the part itself. */
function userOf({ path }, featureOf) {
  const feature = featureOf(path);
  if (!feature) return basename(path).replace(/\..*/, '');
  return feature + (occasions.find(({ parts }) => parts.test(path))?.suffix ?? '');
}

/** Assigns each of these modules to a script, which is named after its only user or its largest feature. */
function placeInPacks(modules, featureOf) {
  const packsOf = (some) =>
    [...Map.groupBy(some, ({ users }) => [...users].toSorted((a, b) => a.localeCompare(b)).join()).values()].map(
      (members) => ({
        users: members[0].users,
        size: sizeOf(members),
        modules: members,
      }),
    );
  // Each appliance family is packed separately, so that nobody loads the code of a family that they don't have.
  const packs = [...Map.groupBy(modules, ({ family }) => family).values()].map(packsOf).flatMap(packScripts);
  const counts = new Map();
  for (const { users, modules: members } of packs) {
    const byFeature = Map.groupBy(members, ({ path }) => featureOf(path) ?? 'common');
    const [[largest]] = [...byFeature].toSorted(([, a], [, b]) => sizeOf(b) - sizeOf(a));
    const name = users.size === 1 ? [...users][0] : `${largest}-shared`;
    const count = counts.set(name, (counts.get(name) ?? 0) + 1).get(name);
    for (const member of members) member.place = `${name}${count > 1 ? `-${count}` : ''}.js`;
  }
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

/** Returns the new scripts by name, and for each former script the names of those that now contain its modules. */
export function regroup(scripts, paths) {
  const parts = [...scripts.values()]
    .flatMap((text) => [...text.matchAll(PARTS)])
    .map(([, id, list]) => ({ path: paths[id], scripts: namesOf(list) }));
  const featureOf = featuresAmong(paths);
  const joined = new Map();
  const taken = new Map();
  let completion;

  for (const [name, text] of scripts) {
    const users = parts.filter((part) => part.scripts.includes(name));
    // The page's own scripts and the workers belong to no part, and stay unchanged.
    if (users.length === 0 || !COMPLETION.test(text) || !text.startsWith('__d(')) {
      joined.set(name, text);
      continue;
    }
    [completion] = COMPLETION.exec(text);
    const modules = modulesOf(text, paths);
    const place = fixedPlaceOf(name, modules, users, featureOf);
    const names = new Set(users.map((part) => userOf(part, featureOf)));
    const [onlyFamily, ...otherFamilies] = new Set(users.map(familyOf));
    const usual = otherFamilies.length === 0 ? onlyFamily : undefined;
    taken.set(
      name,
      modules.map((module) => ({ ...module, place, users: names, family: familyOf(module) ?? usual })),
    );
  }
  const modules = [...taken.values()].flat();
  placeInPacks(
    modules.filter(({ place }) => !place),
    featureOf,
  );
  for (const [place, members] of Map.groupBy(modules, (module) => module.place))
    joined.set(place, members.map(({ text }) => text).join('') + completion);
  const takenBy = new Map([...taken].map(([name, members]) => [name, members.map(({ place }) => place)]));
  const scriptsOf = (wanted) => [
    ...new Set(
      parts
        .filter(({ path }) => wanted.test(path))
        .flatMap((part) => part.scripts.flatMap((name) => takenBy.get(name) ?? name)),
    ),
  ];
  return { joined, takenBy, scriptsOf };
}

/** Joins the scripts of the browser bundle in the folder `target`. `paths` are the modules' paths by id. */
export function joinScripts(target, paths) {
  const folder = join(target, FOLDER);
  const names = globSync('*.js', { cwd: folder }).toSorted();
  const { joined, takenBy, scriptsOf } = regroup(
    new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')])),
    paths.map((path) => path.replaceAll('\\', '/')),
  );

  // Browsers cache scripts permanently, so changed scripts need new URLs.
  const version = createHash('md5')
    .update(JSON.stringify([...joined]))
    .digest('hex');
  const all = [...joined.keys()];
  // The URLs are stored once in a table, since repeating them in each of a thousand import()s would take more space
  // than the code.
  const addresses = `{const a=${JSON.stringify(all)}.map(n=>"/${FOLDER}/"+n);self.__scripts=(...n)=>n.map(i=>a[i])}\n`;
  const readdress = (text) =>
    text
      .replace(PARTS, (_, id, list) => {
        const files = new Set(namesOf(list).flatMap((name) => takenBy.get(name) ?? name));
        return `"${id}":__scripts(${[...files].map((name) => all.indexOf(name)).join()})`;
      })
      .replaceAll(`/${FOLDER}/`, `/${FOLDER}-${version}/`)
      .replaceAll('/assets/node_modules/', '/assets/libraries/');
  const runtime = all.find((name) => name.startsWith('__expo-metro-runtime'));
  // An app of one script has neither import()s nor a runtime of its own.
  if (runtime) joined.set(runtime, addresses + joined.get(runtime));
  // Several hosts' tools upload nothing that lies in a folder of the former name.
  const libraries = join(target, 'assets/node_modules');
  if (existsSync(libraries)) renameSync(libraries, join(target, 'assets/libraries'));
  rmSync(folder, { recursive: true });
  mkdirSync(`${folder}-${version}`);
  for (const [name, text] of joined) writeFileSync(join(`${folder}-${version}`, name), COMPILE_AHEAD + readdress(text));
  const page = join(target, 'index.html');
  const addressesOf = (parts) => scriptsOf(parts).map((name) => `/${FOLDER}/${name}`);
  const firstScripts = { signIn: addressesOf(FIRST_SCREENS.signIn), home: addressesOf(FIRST_SCREENS.home) };
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, readdress(runtime ? withHeadStart(html, firstScripts) : html));
}
