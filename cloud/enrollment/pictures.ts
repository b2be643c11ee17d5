import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** The steps of the pairing gestures. */
export const pictures = {
  'pairing-dial': { motifs: ['control-knobs', 'wireless', 'counterclockwise-arrows-button'], ground: 'sky' },
  'pairing-key': { motifs: ['backhand-index-pointing-up', 'wireless', 'stopwatch'], ground: 'mint' },
  'pairing-unlock': { motifs: ['REF', 'unlocked', 'backhand-index-pointing-up'], ground: 'sky' },
  'pairing-cold': { motifs: ['REF', 'wireless', 'bell'], ground: 'mint' },
  'pairing-remote': { motifs: ['AC', 'snowflake', 'backhand-index-pointing-up'], ground: 'sky' },
  'pairing-screen': { motifs: ['gear', 'wireless', 'backhand-index-pointing-up'], ground: 'lilac' },
  'pairing-password': { motifs: ['key', 'wireless', 'keyboard'], ground: 'butter' },
  'pairing-power': { motifs: ['electric-plug', 'light-bulb'], ground: 'butter' },
} satisfies PictureTable;
