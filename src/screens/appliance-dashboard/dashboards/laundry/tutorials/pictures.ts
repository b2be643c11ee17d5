/*
 * Describes the pictures of the tutorials in this folder, each as a few motifs on a coloured
 * ground. The keys have to match those that the step tables build: EcoDelayWalkthroughScreen makes
 * the ANIMAT keys, programListPages the TUTORIALS.WASH keys and snapAndWashSlides the snap-dishes
 * keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * With satisfies, the rows are checked against PictureTable while the exact keys stay in the type.
 * For example, pagesOf('STAR_CYCLE', 2) asks for the STAR_CYCLE rows STEP_01 and STEP_02.
 */
export const pictures = {
  'ANIMAT.ECO_DELAY_START.STEP_1': { motifs: ['crescent-moon', 'coin', 'seedling'], ground: 'mint' },
  'ANIMAT.ECO_DELAY_START.STEP_2': { motifs: ['receipt', 'alarm-clock', 'high-voltage'], ground: 'sand' },
  'ANIMAT.ECO_DELAY_START.STEP_3': { motifs: ['basket', 'timer-clock', 'zzz'], ground: 'lilac' },
  'TUTORIALS.WASH.FAVORITE.STEP_01': { motifs: ['red-heart', 'mobile-phone', 'sparkles'], ground: 'rose' },
  'TUTORIALS.WASH.PROGRAMS.STEP_01': { motifs: ['WM', 'yarn', 'running-shirt', 'jeans'], ground: 'sky' },
  'TUTORIALS.WASH.DISH_PROGRAMS.STEP_01': { motifs: ['DW', 'wine-glass', 'cooking', 'baby-bottle'], ground: 'sky' },
  'TUTORIALS.WASH.DRY_PROGRAMS.STEP_01': { motifs: ['TD', 'yarn', 'running-shirt', 'jeans'], ground: 'sky' },
  'TUTORIALS.WASH.STAR_CYCLE.STEP_01': { motifs: ['basket', 'red-question-mark', 'socks'], ground: 'lilac' },
  'TUTORIALS.WASH.STAR_CYCLE.STEP_02': { motifs: ['WM', 'glowing-star'], ground: 'butter' },
  'TUTORIALS.WASH.WARDROBE.STEP_01': { motifs: ['label', 'camera', 't-shirt'], ground: 'sand' },
  'TUTORIALS.WASH.WARDROBE.STEP_02': { motifs: ['dress', 'coat', 'jeans'], ground: 'peach' },
  'snap-dishes-1': { motifs: ['camera', 'fork-and-knife-with-plate', 'teapot'], ground: 'sky' },
  'snap-dishes-2': { motifs: ['mobile-phone', 'magnifying-glass-tilted-left', 'sparkles'], ground: 'butter' },
  'snap-dishes-3': { motifs: ['DW', 'check-mark', 'bubbles'], ground: 'mint' },
} satisfies PictureTable;
