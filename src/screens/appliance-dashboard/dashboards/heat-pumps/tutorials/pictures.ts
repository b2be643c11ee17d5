/*
 * Gives the motifs and the ground for the pictures of the dashboard tips and of both walkthroughs.
 * The keys must equal the strings that `DashboardTips` and `walkthroughSteps` build from the step
 * number, so a new step there needs a row here.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks the rows against `PictureTable` but keeps the literal keys in the type.
 */
export const pictures = {
  'TUTORIALS.AW.DASHBOARD.STEP_1': { motifs: ['AW', 'thermometer', 'house'], ground: 'sky' },
  'TUTORIALS.AW.DASHBOARD.STEP_2': { motifs: ['AW', 'sun', 'snowflake'], ground: 'butter' },
  'TUTORIALS.AW.DASHBOARD.STEP_3': { motifs: ['AW', 'spiral-calendar', 'luggage'], ground: 'mint' },
  'ANIMAT.ATW.STEP_01': { motifs: ['AW', 'house-with-garden', 'mobile-phone'], ground: 'sky' },
  'ANIMAT.ATW.STEP_02': { motifs: ['thermometer', 'couch-and-lamp', 'bed'], ground: 'peach' },
  'ANIMAT.ATW.STEP_03': { motifs: ['spiral-calendar', 'crescent-moon', 'luggage'], ground: 'lilac' },
  'ANIMAT.ATW.STEP_04': { motifs: ['AW', 'bar-chart', 'seedling'], ground: 'mint' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_01': { motifs: ['WT', 'thermometer', 'droplet'], ground: 'sky' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_02': { motifs: ['WT', 'rocket', 'bathtub'], ground: 'peach' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_03': { motifs: ['WT', 'shield', 'sparkles'], ground: 'mint' },
} satisfies PictureTable;
