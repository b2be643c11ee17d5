import type { pictures } from './fallbackPictures';

export type PictureKind = keyof typeof pictures extends `fallback-${infer Kind}` ? Kind : never;

const PACKAGED = /^images\/(.+?)(\.(jpg|png|webp))?$/;

/** The URL of a bundled picture, by the name of its row. */
export const packagedAddress = (name: string) => `images/${name}`;

/** The name of the row if the URL is that of a bundled picture; otherwise undefined. */
export const packagedName = (address: string) => PACKAGED.exec(address)?.[1];

/** The source for a `Picture` or a card: the content's own picture, with the default one of this kind as fallback. */
export const contentPicture = (kind: PictureKind, address?: string | null) => ({
  uri: address || undefined,
  fallback: packagedAddress(`fallback-${kind}`),
});
