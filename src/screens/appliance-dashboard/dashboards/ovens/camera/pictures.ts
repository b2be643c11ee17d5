/*
 * Describes the illustrations of the recognition steps and the gallery tips as motifs on a
 * coloured ground. The recognition names must match those that getPreheatAnalyzingContent passes
 * to packagedAddress.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * The satisfies check validates the rows but keeps the exact names as keys.
 */
export const pictures = {
  'recognition-preheat': { motifs: ['OV', 'fire', 'thermometer'], ground: 'peach' },
  'recognition-put-in': { motifs: ['OV', 'shallow-pan-of-food', 'gloves'], ground: 'butter', arrangement: 'shelf' },
  'recognition-analysis': {
    motifs: ['OV', 'magnifying-glass-tilted-left', 'camera', 'poultry-leg', 'pizza'],
    ground: 'sky',
  },
  'TUTORIALS.GALLERY_TIMELAPSE.STEP_01': { motifs: ['OV', 'camera', 'framed-picture'], ground: 'sky' },
  'gallery-tip-films': { motifs: ['film-frames', 'bread', 'timer-clock'], ground: 'butter' },
  'gallery-tip-sharing': { motifs: ['mobile-phone', 'framed-picture', 'red-heart'], ground: 'rose' },
} satisfies PictureTable;
