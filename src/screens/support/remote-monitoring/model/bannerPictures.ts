/*
 * Describes the banner picture, under the name the screen requests.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'remote-monitoring': { motifs: ['house-with-garden', 'toolbox', 'wireless', 'AW'], ground: 'sky' },
} satisfies PictureTable;
