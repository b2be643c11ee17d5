// A lint rule for imports: the path of a file determines its floor and its kind, and these determine which files and
// libraries it may import.
import { existsSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const source = join(import.meta.dirname, '../src');

/** A file's kind is that of the first matching pattern. It may import files of its own rank or a lower one. */
const kinds = [
  { kind: 'shell', rank: 9, files: /^app\/shell\// },
  // Everybody may use the core, so it stands on the platform alone.
  { kind: 'core', rank: 3, rankForOthers: 0, files: /^app\/core\// },
  { kind: 'data', rank: 0, files: /^generated\/|\.(json|png|webp|ttf|wasm)$/ },
  { kind: 'platform', rank: 3, files: /^platform\// },
  { kind: 'model', rank: 1, files: /\/model\// },
  { kind: 'state', rank: 2, files: /\/state\// },
  { kind: 'register', rank: 8, files: /\/(register|logic|startUp)\.ts$/ },
  { kind: 'epics', rank: 5, files: /Epics?\.ts$/ },
  { kind: 'screen', rank: 7, files: /Screen\.tsx$/ },
  { kind: 'component', rank: 6, files: /\.tsx$|\/components\/|\/use[A-Z]\w*\.ts$/ },
  { kind: 'service', rank: 4, files: /./ },
];

const families = 'screens/appliance-dashboard/dashboards';

/** The rooms, from the lowest. Each stands on those before it, and those in one row on each other. */
const rooms = [
  ['platform', 'app/core'],
  ['media', '_shared/design-system'],
  ['services'],
  ['app/frame'],
  ['appliances'],
  ['_shared/kuv-ui'],
  ['notifications'],
  ['_shared/blocks'],
  ['account'],
  ['session'],
  // The upper floor: the features. The rooms before it import nothing of them, but declare points, which features fill.
  ['screens/content', 'screens/home', 'screens/support', 'screens/enrollment'],
  ['screens/appliance-dashboard'],
  ['programs', `${families}/laundry`, `${families}/laundry-features`],
  [`${families}/ovens`, `${families}/hobs`, `${families}/cooking`],
  ['scheduling'],
  [families],
];

/** How many imports still go to a higher room. These numbers only get smaller, and the test holds them. */
export const climbing = {
  '_shared/design-system > _shared/kuv-ui': 2,
  '_shared/design-system > account': 1,
  '_shared/design-system > app/frame': 2,
  'account > session': 1,
  'app/core > app/frame': 1,
  'app/frame > _shared/kuv-ui': 2,
  'app/frame > account': 2,
  'app/frame > appliances': 2,
  'appliances > _shared/blocks': 1,
  'appliances > _shared/kuv-ui': 1,
  'appliances > account': 8,
  'appliances > notifications': 6,
  'media > appliances': 3,
  'notifications > _shared/blocks': 3,
  'notifications > account': 5,
  'notifications > session': 9,
  'platform > services': 2,
  'programs > scheduling': 3,
  'programs > screens/appliance-dashboard/dashboards': 3,
  'scheduling > screens/appliance-dashboard/dashboards': 18,
  'screens/appliance-dashboard > programs': 5,
  'screens/appliance-dashboard > scheduling': 1,
  'screens/appliance-dashboard > screens/appliance-dashboard/dashboards': 1,
  'screens/appliance-dashboard > screens/appliance-dashboard/dashboards/cooking': 2,
  'screens/appliance-dashboard/dashboards/cooking > scheduling': 3,
  'screens/appliance-dashboard/dashboards/cooking > screens/appliance-dashboard/dashboards': 3,
  'screens/appliance-dashboard/dashboards/laundry > scheduling': 4,
  'screens/appliance-dashboard/dashboards/laundry > screens/appliance-dashboard/dashboards': 2,
  'screens/content > screens/appliance-dashboard/dashboards': 2,
  'screens/content > screens/appliance-dashboard/dashboards/laundry': 1,
  'screens/enrollment > screens/appliance-dashboard': 1,
  'screens/home > scheduling': 3,
  'screens/home > screens/appliance-dashboard/dashboards': 3,
  'screens/home > screens/appliance-dashboard/dashboards/ovens': 1,
  'screens/support > screens/appliance-dashboard': 2,
  'screens/support > screens/appliance-dashboard/dashboards': 1,
  'services > account': 14,
  'services > app/frame': 2,
  'services > appliances': 24,
  'services > notifications': 5,
};

/** Libraries that access the device. They may only be imported in src/platform. */
const deviceLibraries =
  /^(expo-|@react-native-async-storage\/|react-native-(webview|maps|view-shot|share|ble-|wifi-|tcp-|background-))/;
const viewLibraries = /^(react|react-native|react-redux|redux.*|@reduxjs\/.*)$/;

const kindOf = (path) => kinds.find(({ files }) => files.test(path));

/** The path of an imported file below src, with its extension; undefined for a library. */
function importedFile(name, importer) {
  const file = name.startsWith('@/') ? join(source, name.slice(2)) : join(dirname(importer), name);
  if (!/^(@\/|\.)/.test(name)) return undefined;
  const ending = ['', '.ts', '.tsx', '.web.ts', '.web.tsx'].find(
    (end) => /\.\w+$/.test(file + end) && existsSync(file + end),
  );
  return relative(source, file + (ending ?? '')).replaceAll('\\', '/');
}

/** A room may lie within another one's folder, so the longest path counts. */
const longestFirst = rooms.flat().sort((a, b) => b.length - a.length);
const roomOf = (path) => longestFirst.find((room) => path.startsWith(`${room}/`));
const heightOf = (room) => rooms.findIndex((row) => row.includes(room));

/** "services > account" if a file of that room imports one of a higher room. */
export function climb(name, importer) {
  const own = roomOf(relative(source, importer).replaceAll('\\', '/'));
  const target = roomOf(importedFile(name, importer) ?? '');
  return own && heightOf(target) > heightOf(own) ? `${own} > ${target}` : undefined;
}

function objection(name, importer, { isTypeOnly = false, isLazy = false }) {
  const path = relative(source, importer).replaceAll('\\', '/');
  const own = kindOf(path);
  const target = importedFile(name, importer);
  const pair = climb(name, importer);
  if (pair && !climbing[pair])
    return `${pair}: the second room stands on the first. Move what both need, or declare a point (ARCHITECTURE.md).`;
  // Dynamic imports may have any kind.
  if (isLazy) return undefined;
  if (target === undefined) {
    if (deviceLibraries.test(name) && own.kind !== 'platform') return `Only src/platform imports ${name}.`;
    if (viewLibraries.test(name) && own.kind === 'model' && !isTypeOnly)
      return 'Models know neither React nor the store.';
    return undefined;
  }
  const { kind, rank, rankForOthers = rank } = kindOf(target);
  if (kind === own.kind || rankForOthers <= own.rank) return undefined;
  return `A ${own.kind} file imports nothing of the kind ${kind}, which stands above it (ARCHITECTURE.md).`;
}

const importsByKind = {
  create(context) {
    const check = (node, how) => {
      const message = typeof node?.value === 'string' && objection(node.value, context.filename, how);
      if (message) context.report({ node, message });
    };
    const declaration = (node) => check(node.source, { isTypeOnly: (node.importKind ?? node.exportKind) === 'type' });
    const lazy = (node) => check(node.source, { isLazy: true });
    return {
      ImportDeclaration: declaration,
      ExportNamedDeclaration: declaration,
      ExportAllDeclaration: declaration,
      ImportExpression: lazy,
      TSImportType: lazy,
    };
  },
};

export default { meta: { name: 'kuv' }, rules: { 'imports-by-kind': importsByKind } };
