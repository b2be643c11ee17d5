/*
 * Describes the hob tutorial and walkthrough pictures as data: each asset key gets a list of
 * motifs and a background. The keys must match those built from step numbers in the tutorial and
 * walkthrough steps.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * Using satisfies checks the rows against PictureTable but keeps the exact keys in the type.
 */
export const pictures = {
  'TUTORIALS.HOB.DASHBOARD.STEP_01': { motifs: ['IH', 'mobile-phone', 'cooking'], ground: 'peach' },
  'TUTORIALS.HOB.DASHBOARD.STEP_02': { motifs: ['IH', 'timer-clock', 'fire'], ground: 'butter' },
  'TUTORIALS.HOB.PROGRAMS_LIST.STEP_01': { motifs: ['pot-of-food', 'red-heart'], ground: 'rose' },
  'TUTORIALS.HOB.U_CREATE_RECIPES.STEP_01': { motifs: ['memo', 'cooking'], ground: 'sand' },
  'ANIMAT.HOB.WALKTHROUGH.STEP_01': { motifs: ['IH', 'cooking', 'mobile-phone'], ground: 'peach' },
  'ANIMAT.HOB.WALKTHROUGH.STEP_02': { motifs: ['open-book', 'pot-of-food', 'carrot'], ground: 'mint' },
  'ANIMAT.HOB.WALKTHROUGH.STEP_03': { motifs: ['IH', 'high-voltage', 'bar-chart'], ground: 'butter' },
  'ANIMAT.OVEN.WALKTHROUGH.ONLY_CONTENT.STEP_1': { motifs: ['open-book', 'pot-of-food'], ground: 'mint' },
  'ANIMAT.OVEN.WALKTHROUGH.ONLY_CONTENT.STEP_2': { motifs: ['cooking', 'compass'], ground: 'peach' },
  'ANIMAT.OVEN.WALKTHROUGH.ONLY_CONTENT.STEP_3': { motifs: ['light-bulb', 'sponge'], ground: 'butter' },
} satisfies PictureTable;
