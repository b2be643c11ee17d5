/*
 * Describes the pictures of the oven's popups and menu features as motifs on a coloured ground.
 * Code elsewhere refers to them by key, so the keys have to match exactly.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * Popup keys are "oven-popup-" plus the name used in ovenPopups, and menu keys are spelled like
 * the translation keys of feature titles. The check with satisfies validates the rows but keeps
 * the literal keys in the type.
 */
export const pictures = {
  'oven-popup-TANK': { motifs: ['OV', 'droplet', 'warning'], ground: 'sky' },
  'oven-popup-DRAIN': { motifs: ['OV', 'sweat-droplets', 'warning'], ground: 'sky' },
  'oven-popup-DESCALE': { motifs: ['OV', 'sparkles', 'warning'], ground: 'butter' },
  'oven-popup-CAMERA': { motifs: ['OV', 'camera', 'warning'], ground: 'peach' },
  'oven-popup-JOLLY_SAVED': { motifs: ['OV', 'open-book', 'check-mark'], ground: 'mint' },
  'oven-popup-JOLLY_FAILED': { motifs: ['OV', 'open-book', 'warning'], ground: 'peach' },

  'OVEN_MENU.GUIDED_COOKING': { motifs: ['poultry-leg', 'compass', 'broccoli'], ground: 'peach' },
  'OVEN_MENU.SNAP_AND_COOK': { motifs: ['mobile-phone', 'tomato', 'carrot', 'egg'], ground: 'mint' },
  'OVEN_MENU.MULTILEVEL': { motifs: ['pie', 'fish', 'cookie'], ground: 'butter', arrangement: 'shelf' },
  'OVEN_MENU.RECOGNITION': { motifs: ['pizza', 'magnifying-glass-tilted-left', 'sparkles'], ground: 'lilac' },
  'OVEN_MENU.CAMERA': { motifs: ['OV', 'camera', 'croissant'], ground: 'sky' },
} satisfies PictureTable;
