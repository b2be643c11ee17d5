/*
 * Describes the pictures of the scanner tutorial. The keys have to match the names that
 * `ScanToCareTutorialScreen` builds from its step numbers.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TUTORIALS.SCAN_TO_CARE.STEP_01': { motifs: ['label', 't-shirt', 'magnifying-glass-tilted-left'], ground: 'sand' },
  'TUTORIALS.SCAN_TO_CARE.STEP_02': { motifs: ['camera', 'label', 'light-bulb'], ground: 'butter' },
  'TUTORIALS.SCAN_TO_CARE.STEP_03': { motifs: ['WM', 'dress', 'jeans', 'sparkles'], ground: 'peach' },
} satisfies PictureTable;
