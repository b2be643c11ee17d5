import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Pictures for the questions before a start, by their keys in the cloud's catalogue. */
export const pictures = {
  'MODAL.WD_WM.AUTODOSE_SOFTENER_DETERGENT': {
    motifs: ['lotion-bottle', 'bubbles', 'cherry-blossom'],
    ground: 'lilac',
  },
  'MODAL.WD_WM.AUTODOSE_DETERGENT': { motifs: ['lotion-bottle', 'bubbles', 'droplet'], ground: 'sky' },
  'MODAL.WD_WM.AUTODOSE_SOFTENER': { motifs: ['lotion-bottle', 'cherry-blossom', 'feather'], ground: 'peach' },
  'smart-drying': { motifs: ['TD', 'sun-behind-cloud', 'sparkles'], ground: 'butter' },
  'WD_WM.GOODNIGHT_IMMERSIVE_POPUP': { motifs: ['WM', 'crescent-moon', 'zzz'], ground: 'lilac' },
} satisfies PictureTable;
