import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'COMMON.ENERGY_SMART_SOLAR': { motifs: ['house-with-garden', 'sun', 'high-voltage'], ground: 'butter' },
} satisfies PictureTable;
