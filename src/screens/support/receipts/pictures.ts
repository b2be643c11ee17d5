/*
 * Describes pictures by their motifs and ground, under the names they go by; `satisfies` checks
 * the entries but keeps the exact keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'HUBS.WIDGETS.RECEIPT_PDF': { motifs: ['page-facing-up'], ground: 'sand' },
  'GENERAL.WARRANTY_CONGRATULATIONS': { motifs: ['party-popper', 'shield', 'receipt'], ground: 'butter' },
  'GENERIC.GALLERY_NOT_ALLOWED': { motifs: ['framed-picture', 'locked'], ground: 'rose' },
  RECEIPT_WALLET_INFO: { motifs: ['receipt', 'shield', 'tear-off-calendar'], ground: 'sky' },
} satisfies PictureTable;
