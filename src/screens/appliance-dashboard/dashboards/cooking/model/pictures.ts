/*
 * Describes the probe's food pictures; each key is the end of an `svgElement` address in
 * `cookingTypesListStandAloneProbe`.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'probe-food-meat': { motifs: ['cut-of-meat', 'herb'], ground: 'rose' },
  'probe-food-poultry': { motifs: ['poultry-leg', 'lemon'], ground: 'butter' },
  'probe-food-fish': { motifs: ['fish', 'lime'], ground: 'sky' },
  'probe-food-bakery': { motifs: ['bread', 'sheaf-of-rice'], ground: 'sand' },
} satisfies PictureTable;
