/*
 * Assigns each text key of a tutorial step the motifs and the ground colour of its picture;
 * `satisfies` checks the rows while keeping the literal keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.SMART_SOLAR.STEP_01': { motifs: ['house-with-garden', 'sun', 'high-voltage'], ground: 'butter' },
  'TUTORIALS.SMART_SOLAR.STEP_02': { motifs: ['sun', 'alarm-clock', 'seedling'], ground: 'mint' },
  'TUTORIALS.SMART_TARIFF.STEP_01': { motifs: ['chart-decreasing', 'coin', 'high-voltage'], ground: 'sky' },
  'TUTORIALS.SMART_TARIFF.STEP_02': { motifs: ['alarm-clock', 'crescent-moon', 'coin'], ground: 'lilac' },
} satisfies PictureTable;
