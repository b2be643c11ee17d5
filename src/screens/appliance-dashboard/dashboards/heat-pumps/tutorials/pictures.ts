import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'ANIMAT.ATW.STEP_01': { motifs: ['AW', 'house-with-garden', 'mobile-phone'], ground: 'sky' },
  'ANIMAT.ATW.STEP_02': { motifs: ['thermometer', 'couch-and-lamp', 'bed'], ground: 'peach' },
  'ANIMAT.ATW.STEP_03': { motifs: ['spiral-calendar', 'crescent-moon', 'luggage'], ground: 'lilac' },
  'ANIMAT.ATW.STEP_04': { motifs: ['AW', 'bar-chart', 'seedling'], ground: 'mint' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_01': { motifs: ['WT', 'thermometer', 'droplet'], ground: 'sky' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_02': { motifs: ['WT', 'rocket', 'bathtub'], ground: 'peach' },
  'ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_03': { motifs: ['WT', 'shield', 'sparkles'], ground: 'mint' },
} satisfies PictureTable;
