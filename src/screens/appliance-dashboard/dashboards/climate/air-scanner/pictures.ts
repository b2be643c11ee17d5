/*
 * Describes the five walkthrough pictures as motifs on a coloured ground, keyed by picture name.
 * With satisfies, the rows are checked against PictureTable while the exact keys stay in the type.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_01': { motifs: ['AS', 'couch-and-lamp', 'potted-plant'], ground: 'mint' },
  'ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_02': { motifs: ['AS', 'dashing-away', 'thermometer'], ground: 'sky' },
  'ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_03': { motifs: ['window', 'blossom', 'sun-behind-cloud'], ground: 'butter' },
  'ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_04': { motifs: ['bar-chart', 'spiral-calendar', 'AS'], ground: 'lilac' },
  'ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_05': { motifs: ['broom', 'sparkles', 'AS'], ground: 'peach' },
} satisfies PictureTable;
