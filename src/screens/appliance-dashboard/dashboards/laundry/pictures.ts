/*
 * Describes the pictures of this dashboard as motifs on a coloured ground. Popups and explanations
 * refer to them by key through `packagedAddress`, so renaming a key means changing its uses too.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'laundry-pause': { motifs: ['WM', 'pause-button', 'socks'], ground: 'sky' },
  'laundry-dishes-pause': { motifs: ['DW', 'pause-button', 'fork-and-knife-with-plate'], ground: 'sky' },
  'laundry-dishes-remote': { motifs: ['DW', 'backhand-index-pointing-up', 'wireless'], ground: 'sky' },
  'laundry-no-answer': { motifs: ['warning', 'wireless', 'hourglass-done'], ground: 'butter' },
  'laundry-dryer-proposal': { motifs: ['TD', 'cloud-with-rain', 't-shirt'], ground: 'lilac' },
} satisfies PictureTable;
