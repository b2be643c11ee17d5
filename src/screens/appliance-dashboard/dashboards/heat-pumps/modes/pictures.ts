/*
 * Describes the picture that the turbo mode page shows by name.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'heat-pump-turbo': { motifs: ['AW', 'rocket', 'thermometer'], ground: 'peach' },
} satisfies PictureTable;
