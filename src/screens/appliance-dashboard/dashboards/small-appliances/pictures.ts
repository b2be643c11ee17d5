/*
 * Holds the small appliances' pictures, each a list of motifs on a ground colour. The rows are
 * checked against PictureTable, while the exact keys stay known to the type.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'kettle-infusion': { motifs: ['teacup-without-handle', 'hourglass-done', 'teapot'], ground: 'mint' },
  'BL.MANUAL_OPERATION_POPUP': { motifs: ['BL', 'strawberry', 'play-button'], ground: 'rose' },
  'KT.MANUAL_OPERATION_POPUP': { motifs: ['KT', 'fire', 'teacup-without-handle'], ground: 'mint' },
  'KT.CURRENT_COMMAND_STOP.ALERT': { motifs: ['stop-sign', 'hourglass-done'], ground: 'peach' },
  'GENERAL.TRIANGLE_ALERT': { motifs: ['warning', 'wireless'], ground: 'butter' },
} satisfies PictureTable;
