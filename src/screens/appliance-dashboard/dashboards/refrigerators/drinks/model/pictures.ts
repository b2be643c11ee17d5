/*
 * Declares the picture for chilled drinks, checked against the shared table type.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'drinks-chilled': { motifs: ['bottle-with-popping-cork', 'beer-mug', 'ice', 'timer-clock'], ground: 'sky' },
} satisfies PictureTable;
