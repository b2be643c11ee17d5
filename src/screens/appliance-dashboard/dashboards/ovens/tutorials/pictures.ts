/*
 * Describes the drawings for the two pages of the microwave tutorial, under the keys that
 * MWTutorials asks for.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.MW.DASHBOARD.STEP_01': { motifs: ['MW', 'mobile-phone', 'steaming-bowl'], ground: 'peach' },
  'TUTORIALS.MW.DASHBOARD.STEP_02': { motifs: ['MW', 'timer-clock', 'bell'], ground: 'butter' },
} satisfies PictureTable;
