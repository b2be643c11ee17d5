import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { FlatMotif } from '@/generated/pictures/FlatMotif';

/** A motif of the package of flat colour icons, such as "pizza", or an appliance type, such as "OV". */
export type Motif = FlatMotif | ApplianceType;

/** The backgrounds: each has a light colour, and a darker one for its shapes. */
export const grounds = {
  sky: ['#DDEFFA', '#C2E1F3'],
  mint: ['#E0F2E4', '#C4E5CC'],
  butter: ['#FFF3CF', '#FCE5A4'],
  peach: ['#FFE8DB', '#FDD2BA'],
  rose: ['#FBE3E7', '#F4C8D0'],
  lilac: ['#EAE6F8', '#D6CFF1'],
  sand: ['#F1EBDF', '#E3D8C3'],
  night: ['#0A4A68', '#0A648B'],
} as const;

/**
 * A picture for contents. Any file named `pictures.ts` or `xPictures.ts`, in `src` or `cloud`, may export a table
 * `pictures` of them: `npm run generate` composes each, and the local cloud serves it. Those of `src` come with the app.
 */
export interface PictureRow {
  /** The first one is the subject, in the middle, with up to four others. Empty for a background behind text. */
  motifs: readonly Motif[];
  ground: keyof typeof grounds;
  /** Around the subject (the default), side by side, or on a plate. */
  arrangement?: 'around' | 'shelf' | 'plate';
}

/** A bottle without a background, with an emblem on its label. */
export interface BottleRow {
  /** The colour of the wine. */
  bottle: string;
  emblem: Motif;
}

/** A picture with a drawing of its own, as an SVG document. `bodyOf` gives a flat motif, on a grid of 32 units. */
export interface DrawnRow {
  draw: (bodyOf: (motif: FlatMotif) => string) => string;
}

export type PictureTable = Record<string, PictureRow | BottleRow | DrawnRow>;
