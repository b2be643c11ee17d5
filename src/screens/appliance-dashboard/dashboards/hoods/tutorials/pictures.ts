/*
 * Describes the hood tutorial's pictures by their motifs and background. The pairing screen uses
 * the second one too.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.HOOD.DASHBOARD.STEP_01': { motifs: ['HO', 'mobile-phone', 'light-bulb'], ground: 'sky' },
  'TUTORIALS.HOOD.DASHBOARD.STEP_02': { motifs: ['HO', 'IH', 'link'], ground: 'peach' },
  'TUTORIALS.HOOD.DASHBOARD.STEP_03': { motifs: ['HO', 'timer-clock', 'dog-face'], ground: 'butter' },
} satisfies PictureTable;
