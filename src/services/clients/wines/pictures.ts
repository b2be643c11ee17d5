/*
 * Describes how the bottle picture of each sample wine is drawn. `sampleWines.ts` forms the keys
 * from the last column of its table, so renaming a row means changing both.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * These two colours are shared by several rows, while the remaining bottles have their own tones.
 */
const red = '#CD2A64';
const white = '#FED774';

/** The bottles of the sample wines, with an emblem for each maker. */
export const pictures = {
  'wine-castle': { bottle: red, emblem: 'castle' },
  'wine-sun': { bottle: red, emblem: 'sun-with-face' },
  'wine-deer': { bottle: red, emblem: 'deer' },
  'wine-olive': { bottle: red, emblem: 'olive' },
  'wine-horse': { bottle: red, emblem: 'horse' },
  'wine-boat': { bottle: white, emblem: 'sailboat' },
  'wine-flower': { bottle: white, emblem: 'blossom' },
  'wine-butterfly': { bottle: '#F4C4BB', emblem: 'butterfly' },
  'wine-bird': { bottle: '#FDE29F', emblem: 'bird' },
  'wine-lemon': { bottle: '#FDE29F', emblem: 'lemon' },
  'wine-ship': { bottle: '#EABB7F', emblem: 'anchor' },
  'wine-bee': { bottle: '#DAC682', emblem: 'honeybee' },
} satisfies PictureTable;
