/*
 * Describes the tutorial's two pictures, keyed by the dotted path under which the assets are
 * looked up.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'TD.LINKED_PET_PROGRAMS_TUTORIAL.STEP_1': { motifs: ['TD', 'dog', 'dashing-away'], ground: 'butter' },
  'TD.LINKED_PET_PROGRAMS_TUTORIAL.STEP_2': { motifs: ['TD', 'cat', 'sparkles'], ground: 'mint' },
} satisfies PictureTable;
