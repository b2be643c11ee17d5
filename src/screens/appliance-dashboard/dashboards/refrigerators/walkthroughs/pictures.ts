/*
 * Describes the walkthroughs' pictures as motifs on a coloured ground. The keys are those that
 * REFTutorial builds from its step names, so a renamed step needs a new key here too.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks the rows but keeps the exact keys in the type.
 */
export const pictures = {
  'ANIMAT.REF.ZONES': { motifs: ['REF', 'thermometer', 'mobile-phone'], ground: 'sky' },
  'ANIMAT.REF.MODES': { motifs: ['snowflake', 'shopping-bags', 'beach-with-umbrella'], ground: 'mint' },
  'ANIMAT.REF.FOOD': { motifs: ['REF', 'glass-of-milk', 'cheese-wedge', 'broccoli'], ground: 'butter' },
  'ANIMAT.REF.SHOPPING': { motifs: ['shopping-cart', 'memo', 'baguette-bread'], ground: 'peach' },
  'ANIMAT.REF.DOORS': { motifs: ['bar-chart', 'REF', 'seedling'], ground: 'mint' },
  'ANIMAT.REF.FROST': { motifs: ['FRE', 'snowflake', 'mobile-phone'], ground: 'sky' },
  'ANIMAT.REF.FROZEN_FOOD': { motifs: ['FRE', 'fish', 'ice-cream', 'pizza'], ground: 'lilac' },
  'ANIMAT.REF.EXPIRY': { motifs: ['calendar', 'cut-of-meat', 'ice'], ground: 'butter' },
} satisfies PictureTable;
