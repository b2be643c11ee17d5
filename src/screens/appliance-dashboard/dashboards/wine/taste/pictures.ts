/*
 * Gives the motifs and the ground of the picture 'wine-taste'.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'wine-taste': { motifs: ['wine-glass', 'grapes', 'chocolate-bar', 'cheese-wedge'], ground: 'rose' },
} satisfies PictureTable;
