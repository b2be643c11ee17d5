import { browserStore } from './browserStore';
import { extensionOf, mimeTypeOf } from './mimeTypes';

export const OWN = 'file:///';

/**
 * The path of one of the app's own files. A blob URL carries the path after its "#", so that it can still be resolved
 * after the page that created the URL is gone.
 */
const placeOf = (location: string) =>
  location.startsWith(OWN)
    ? location.slice(OWN.length).replace(/\/+$/, '')
    : /^blob:[^#]*#\/((cache|documents)\/.*)/.exec(location)?.[1];

export const nameOf = (location: string) => location.slice(location.lastIndexOf('/') + 1);

export function ownPlaceOf(location: string): string {
  const place = placeOf(location);
  if (!place) throw new Error(`Not one of the app's own files: ${location}`);
  return place;
}

export async function find(location: string) {
  return (await browserStore()).find(ownPlaceOf(location));
}

/** The content of any file: the app's own, one picked by the person, or a bundled one. */
export async function contentOf(location: string): Promise<Blob> {
  if (placeOf(location) === undefined) {
    const answer = await fetch(location);
    if (answer.ok) return answer.blob();
  } else {
    const found = await find(location);
    if (found instanceof Blob) return new File([found], found.name, { type: mimeTypeOf(extensionOf(found.name)) });
  }
  throw new Error(`No file at ${location}`);
}

/** A cache of the files' blob URLs, by path. */
const addresses = new Map<string, string>();

export async function addressOf(location: string): Promise<string> {
  const place = placeOf(location);
  if (place === undefined) return location;
  const content = await contentOf(location);
  const address = addresses.get(place) ?? `${URL.createObjectURL(content)}#/${place}`;
  addresses.set(place, address);
  return address;
}

/** Revokes the blob URLs of changed files. */
export function forgetAddresses(isMeant: (place: string) => boolean) {
  for (const [place, address] of addresses) {
    if (!isMeant(place)) continue;
    URL.revokeObjectURL(address.replace(/#.*/, ''));
    addresses.delete(place);
  }
}

export async function put(location: string, content: Blob) {
  const place = ownPlaceOf(location);
  await (await browserStore()).write(place, content);
  forgetAddresses((other) => other === place);
}
