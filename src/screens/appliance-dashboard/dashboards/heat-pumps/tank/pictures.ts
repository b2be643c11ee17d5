/*
 * Lists the tank's pictures by key. The tutorial keys must match those built in WtTutorial, and
 * 'tank-sterilisation' the name used by SterilizeDHWScreen.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.AW.WT.DASHBOARD.STEP_1': { motifs: ['WT', 'thermometer', 'bathtub'], ground: 'sky' },
  'TUTORIALS.AW.WT.DASHBOARD.STEP_2': { motifs: ['spiral-calendar', 'droplet', 'timer-clock'], ground: 'peach' },
  'TUTORIALS.AW.WT.DASHBOARD.STEP_3': { motifs: ['WT', 'shield', 'seedling'], ground: 'mint' },
  'tank-sterilisation': { motifs: ['WT', 'shield', 'droplet'], ground: 'mint' },
} satisfies PictureTable;
