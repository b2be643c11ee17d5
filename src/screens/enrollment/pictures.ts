import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Fallbacks for steps without a picture in the cloud's catalogue. */
export const pictures = {
  'ENROLLMENT.PREREQUISITES.SLIDE_1': { motifs: ['electric-plug', 'house', 'sparkles'], ground: 'butter' },
  'ENROLLMENT.PREREQUISITES.SLIDE_2': { motifs: ['mobile-phone', 'wireless', 'key'], ground: 'sky' },
  'ENROLLMENT.WIFI_PREREQUISITES.SLIDE_1': { motifs: ['wireless', 'house', 'antenna-bars'], ground: 'sky' },
  'ENROLLMENT.WIFI_PREREQUISITES.SLIDE_2': { motifs: ['antenna-bars', 'house', 'check-mark-button'], ground: 'mint' },
  'ENROLLMENT.WIFI_PREREQUISITES.SLIDE_3': { motifs: ['key', 'locked', 'mobile-phone'], ground: 'butter' },
  'ENROLLMENT.COMMON.ACTIVATE_APPLIANCE_SLIDE_1': { motifs: ['electric-plug', 'high-voltage'], ground: 'butter' },
  'ENROLLMENT.COMMON.ACTIVATE_APPLIANCE_SLIDE_2': {
    motifs: ['backhand-index-pointing-up', 'wireless', 'stopwatch'],
    ground: 'sky',
  },
} satisfies PictureTable;
