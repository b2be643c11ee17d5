/*
 * Declares two pictures by key, each with motifs and a ground, checked against `PictureTable`.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'heater-anode': { motifs: ['WH', 'shield', 'wrench'], ground: 'peach' },
  'heater-holiday': { motifs: ['HW', 'luggage', 'palm-tree', 'sun'], ground: 'sky' },
} satisfies PictureTable;
