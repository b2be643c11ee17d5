import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join, parse, relative, sep } from 'node:path';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Area } from '../http/httpServer';
import { partOf } from '../http/partOf';
import { Refusal } from '../http/Refusal';

const folder = join(import.meta.dirname, '../assets');
/** With those that a script draws, and the films that also come with the app. */
const folders = [
  folder,
  join(import.meta.dirname, '../../src/generated/assets'),
  join(import.meta.dirname, '../../src/platform/video/assets'),
];
const TRANSLATIONS = 'translations';
/** What the app downloads and shows elsewhere. */
const DOCUMENTS = 'documents';
/** Composed from the rows of picture tables. Contents name them by their address. */
const PICTURES = 'pictures';
const VIDEOS = 'videos';
/** Contents name an animation by its file: here those of appliances at work. */
const ANIMATIONS = 'DS/ICON_WORKING_APPLIANCE';

const types: Record<string, string | undefined> = {
  '.json': 'application/json',
  '.lottie': 'application/zip',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp4': 'video/mp4',
  '.svg': 'image/svg+xml',
  '.pdf': 'application/pdf',
};

/** Files below a folder; none when it isn't there. */
const filesIn = (path: string) => {
  try {
    return readdirSync(path, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  } catch {
    return [];
  }
};

/** The catalogue of pictures and animations: the file assets/DS/LOGO.json is the asset DS.LOGO. */
export function assetTree(cloudUrl: string): Assets {
  const tree: Record<string, any> = {};
  for (const root of folders) {
    for (const { parentPath, name } of filesIn(root)) {
      const areas = relative(root, parentPath).split(sep).filter(Boolean);
      if ([TRANSLATIONS, DOCUMENTS, PICTURES, VIDEOS].includes(areas[0] ?? '')) continue;
      let place = tree;
      for (const area of areas) place = place[area] ??= {};
      place[parse(name).name] = { assetPath: [cloudUrl, 'assets', ...areas, name].join('/') };
    }
  }
  return tree;
}

/** By language code, the addresses of the translation files. */
export const translationFiles = (cloudUrl: string): Record<string, string | undefined> =>
  Object.fromEntries(
    folders
      .flatMap((root) => filesIn(join(root, TRANSLATIONS)))
      .map(({ name }) => [parse(name).name, `${cloudUrl}/assets/${TRANSLATIONS}/${name}`]),
  );

const uploads = new Map<string, { body: Buffer; contentType: string; isGuarded: boolean }>();

/** Stores a picture, and returns its URL. A guarded one is only given to who is signed in. */
export async function publish(file: File, cloudUrl: string, { isGuarded = false } = {}): Promise<string> {
  const address = `assets/uploads/${crypto.randomUUID()}${extname(file.name)}`;
  uploads.set(address, { body: Buffer.from(await file.arrayBuffer()), contentType: file.type, isGuarded });
  return `${cloudUrl}/${address}`;
}

export const pictureAddress = (cloudUrl: string, name: string) => `${cloudUrl}/assets/${PICTURES}/${name}.webp`;

/** Serves the files themselves. */
export const serveAssets: Area = ({ address, headers }) => {
  const upload = uploads.get(address);
  if (upload?.isGuarded && !headers['id-token']) throw new Refusal(401, { error: 'Not signed in' });
  if (upload) return upload;
  const path = address.replace(/^assets\/?/, '').replace(/^animations\//, `${ANIMATIONS}/`);
  const file = folders
    .map((root) => join(root, path))
    .find((place, index) => place.startsWith(folders[index] + sep) && existsSync(place));
  const contentType = types[extname(path)];
  if (!file || !contentType) throw new Refusal(404, { error: 'No such asset' });
  return { ...partOf(readFileSync(file), headers.range), contentType };
};
