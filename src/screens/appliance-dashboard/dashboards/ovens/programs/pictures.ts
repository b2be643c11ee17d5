/*
 * Maps picture keys to the motifs and the ground of each picture; satisfies checks the rows but
 * keeps the literal keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'ov-modal-start-dunel': { motifs: ['OV', 'control-knobs', 'antenna-bars'], ground: 'peach' },
  'OV.POPUP.FALVINA_ZERO_PRE_START': { motifs: ['OV', 'play-button', 'shallow-pan-of-food'], ground: 'butter' },
  'TO.START_PROGRAM': { motifs: ['TO', 'bread', 'play-button'], ground: 'sand' },
} satisfies PictureTable;
