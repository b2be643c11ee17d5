/*
 * Describes the pictures of the TV tutorials by their motifs and background.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * The keys must equal the asset names that tvSteps.ts builds, such as TV.TUTORIAL.STEP_2_BIS.
 * Using satisfies checks the table's shape but keeps its exact keys in the type.
 */
export const pictures = {
  'TV.TUTORIAL.STEP_1': { motifs: ['TV', 'mobile-phone'], ground: 'sky' },
  'TV.TUTORIAL.STEP_2_BIS': { motifs: ['TV', 'input-numbers', 'magnifying-glass-tilted-left'], ground: 'butter' },
  'TV.TUTORIAL.STEP_3': { motifs: ['TV', 'popcorn', 'clapper-board'], ground: 'lilac' },
  'ANIMAT.TV.STEP_01': { motifs: ['TV', 'mobile-phone', 'couch-and-lamp'], ground: 'sky' },
  'ANIMAT.TV.STEP_02': { motifs: ['TV', 'clapper-board', 'popcorn'], ground: 'night' },
  'ANIMAT.TV.STEP_03': { motifs: ['TV', 'input-latin-letters', 'magnifying-glass-tilted-left'], ground: 'butter' },
} satisfies PictureTable;
