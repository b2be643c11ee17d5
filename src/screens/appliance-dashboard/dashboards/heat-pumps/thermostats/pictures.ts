/*
 * Gives the motifs and the ground for four steps of the zones tutorial. The second key has a
 * different prefix and a padded number, so one pattern can't build all four.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.AW.ZONES.STEP_1': { motifs: ['AW', 'couch-and-lamp', 'bed'], ground: 'sky' },
  'ANIMAT.ATW.TUTORIALS.ZONES.STEP_02': { motifs: ['thermometer', 'couch-and-lamp', 'mobile-phone'], ground: 'peach' },
  'TUTORIALS.AW.ZONES.STEP_3': { motifs: ['spiral-calendar', 'crescent-moon', 'bed'], ground: 'lilac' },
  'TUTORIALS.AW.ZONES.STEP_4': { motifs: ['thermometer', 'house-with-garden', 'seedling'], ground: 'mint' },
} satisfies PictureTable;
