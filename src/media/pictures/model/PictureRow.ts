import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { FlatMotif } from '@/generated/pictures/FlatMotif';

/** A thing of the flat colour set, such as "pizza", or one of our appliances, such as "OV". */
export type Motif = FlatMotif | ApplianceType;

/** Each ground has a light tone for the whole and a deeper one for its shapes. */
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
  /** The first is the subject and stands in the middle; up to four more go with it. */
  motifs: readonly [Motif, ...Motif[]];
  ground: keyof typeof grounds;
  /** Round the subject (the usual), standing side by side, or served on a plate. */
  arrangement?: 'around' | 'shelf' | 'plate';
}

/** A bottle without a ground, with an emblem on its label. */
export interface BottleRow {
  /** The colour of the wine. */
  bottle: string;
  emblem: Motif;
}

export type PictureTable = Record<string, PictureRow | BottleRow>;
