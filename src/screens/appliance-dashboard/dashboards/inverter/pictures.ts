import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** For resetting the connection of a dongle: the questions about it, and the steps for each. */
export const pictures = {
  'inverter-reset': { motifs: ['IN', 'antenna-bars', 'wrench'], ground: 'sky' },
  'inverter-reset-maker': { motifs: ['IN', 'label', 'magnifying-glass-tilted-left'], ground: 'butter' },
  'IN.RESET.1_3_DONGLE_1': { motifs: ['IN', 'magnifying-glass-tilted-right'], ground: 'butter' },
  'IN.RESET.1_3_DONGLE_2': { motifs: ['stopwatch', 'IN', 'backhand-index-pointing-up'], ground: 'butter' },
  'IN.RESET.1_3_DONGLE_3': { motifs: ['light-bulb', 'IN', 'check-mark-button'], ground: 'butter' },
  'IN.RESET.3P_DONGLE_1': { motifs: ['IN', 'screwdriver', 'magnifying-glass-tilted-right'], ground: 'mint' },
  'IN.RESET.3P_DONGLE_2': { motifs: ['paperclip', 'IN', 'stopwatch'], ground: 'mint' },
  'IN.RESET.3P_DONGLE_3': { motifs: ['light-bulb', 'IN', 'check-mark-button'], ground: 'mint' },
  'IN.RESET.1P_DONGLE_1': { motifs: ['electric-plug', 'IN'], ground: 'sky' },
  'IN.RESET.1P_DONGLE_2': { motifs: ['backhand-index-pointing-up', 'electric-plug', 'stopwatch'], ground: 'sky' },
  'IN.RESET.1P_DONGLE_3': { motifs: ['light-bulb', 'IN', 'check-mark-button'], ground: 'sky' },
} satisfies PictureTable;
