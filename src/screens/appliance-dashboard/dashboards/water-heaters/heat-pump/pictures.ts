/*
 * Describes the pictures of the two option pages, keyed by their PagePicture names.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'heater-options': { motifs: ['HW', 'rocket', 'shower'], ground: 'peach' },
  'heater-sterilisation': { motifs: ['HW', 'shield', 'droplet'], ground: 'mint' },
} satisfies PictureTable;
