/*
 * Lists the motifs and ground of two pictures; `satisfies` checks them and keeps the exact keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'wine-export': { motifs: ['page-facing-up', 'wine-glass', 'grapes'], ground: 'sky' },
  'wine-restore': { motifs: ['wine-glass', 'page-facing-up', 'mobile-phone'], ground: 'rose' },
} satisfies PictureTable;
