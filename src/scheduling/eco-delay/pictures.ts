/*
 * Maps picture keys to the motifs and ground colour of each picture; `satisfies` checks the table
 * and still keeps its literal keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'DW.ECODELAYSTART.TUTORIAL.STEP1': { motifs: ['receipt', 'coin'], ground: 'sand' },
  'DW.ECODELAYSTART.TUTORIAL.STEP2': { motifs: ['spiral-calendar', 'crescent-moon'], ground: 'lilac' },
  'DW.ECODELAYSTART.TUTORIAL.STEP3': { motifs: ['DW', 'timer-clock'], ground: 'mint' },
  'eco-bulb': { motifs: ['light-bulb', 'seedling'], ground: 'mint' },
} satisfies PictureTable;
