/*
 * Composes the picture that the scan tutorial shows from four motifs on a rose ground.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'wine-scan': { motifs: ['mobile-phone', 'bottle-with-popping-cork', 'grapes', 'wine-glass'], ground: 'rose' },
} satisfies PictureTable;
