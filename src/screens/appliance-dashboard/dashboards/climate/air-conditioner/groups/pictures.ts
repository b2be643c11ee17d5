/*
 * Defines which motifs and ground make up each of the groups' two pictures, keyed by name.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'AC.GROUP.EMPTY_STATE': { motifs: ['AC', 'link', 'couch-and-lamp', 'bed'], ground: 'sky' },
  'AC.GROUP.SCHEDULE_MODAL_INFO': { motifs: ['spiral-calendar', 'AC', 'houses'], ground: 'lilac' },
} satisfies PictureTable;
