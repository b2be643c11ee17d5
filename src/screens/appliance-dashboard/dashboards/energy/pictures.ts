/*
 * Lists the motifs and background colour of the energy pages' pictures.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * Screens look these up by key, as useAssetPicture('COMMON.ENERGY_SMART_SOLAR') does, so rename
 * both together.
 */
export const pictures = {
  'COMMON.ENERGY_SMART_SOLAR': { motifs: ['house-with-garden', 'sun', 'high-voltage'], ground: 'butter' },
  'smart-energy-scenarios': { motifs: ['IN', 'WM', 'DW', 'seedling'], ground: 'butter' },
  'smart-energy-cooling': { motifs: ['AC', 'sun', 'snowflake'], ground: 'sky' },
  'smart-energy-hours': { motifs: ['alarm-clock', 'sun', 'coin'], ground: 'mint' },
} satisfies PictureTable;
