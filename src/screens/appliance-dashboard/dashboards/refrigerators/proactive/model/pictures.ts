/*
 * Describes the illustrations of the proactive pages by name, each as a list of motifs on a
 * coloured ground.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'proactive-shopping': { motifs: ['shopping-cart', 'leafy-green', 'baguette-bread', 'snowflake'], ground: 'mint' },
  'proactive-weather': { motifs: ['REF', 'sun', 'thermometer', 'ice'], ground: 'butter' },
  'proactive-habits': { motifs: ['REF', 'alarm-clock', 'fork-and-knife-with-plate'], ground: 'lilac' },
  'proactive-position': { motifs: ['world-map', 'round-pushpin', 'convenience-store'], ground: 'sky' },
  'proactive-cooling': { motifs: ['REF', 'shopping-bags', 'snowflake'], ground: 'sky' },
  'proactive-profile': { motifs: ['REF', 'green-salad', 'shield'], ground: 'peach' },
} satisfies PictureTable;

/**
 * Follows the table's keys, which `satisfies` keeps as literals; a type annotation on `pictures`
 * could widen them.
 */
export type ProactivePictureName = keyof typeof pictures;
