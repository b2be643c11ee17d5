import type { pictures } from './fallbackPictures';

export type PictureKind = keyof typeof pictures extends `fallback-${infer Kind}` ? Kind : never;

const PACKAGED = /^images\/(.+?)(\.(jpg|png|webp))?$/;

/** The address of a picture that comes with the app, by the name of its row. */
export const packagedAddress = (name: string) => `images/${name}`;

/** The name of the row, when the address is that of a picture which comes with the app. */
export const packagedName = (address: string) => PACKAGED.exec(address)?.[1];

/** The source for a `Picture` or a card: what the contents name, and the kind's own picture when that can't be had. */
export const contentPicture = (kind: PictureKind, address?: string | null) => ({
  uri: address || undefined,
  fallback: packagedAddress(`fallback-${kind}`),
});
