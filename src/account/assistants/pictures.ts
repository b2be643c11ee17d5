import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** A picture for each step of linking an assistant. */
export const pictures = {
  'ASSISTANTS.STEPS.FIND': { motifs: ['mobile-phone', 'magnifying-glass-tilted-left'], ground: 'sky' },
  'ASSISTANTS.STEPS.ALLOW': { motifs: ['locked-with-key', 'check-mark-button'], ground: 'mint' },
  'ASSISTANTS.STEPS.SPEAK': { motifs: ['speaking-head', 'WM', 'musical-notes'], ground: 'butter' },
} satisfies PictureTable;
