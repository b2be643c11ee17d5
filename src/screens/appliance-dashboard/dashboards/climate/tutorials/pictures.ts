/*
 * Lists the motifs and the ground of each picture that the climate tutorials look up by key.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * The keys must match those that are put together at run time: stepsOf appends the animation to
 * ANIMAT.AIR_CONDITIONER.WALKTHROUGH, and onePage the upper-cased type to TUTORIALS.AC. With
 * satisfies the rows are checked, while the type keeps the exact keys.
 */
export const pictures = {
  'ANIMAT.AIR_CONDITIONER.WALKTHROUGH.CAC_CONTROL': {
    motifs: ['AC', 'mobile-phone', 'office-building'],
    ground: 'sky',
  },
  'ANIMAT.AIR_CONDITIONER.WALKTHROUGH.RAC_CONTROL': { motifs: ['AC', 'mobile-phone', 'couch-and-lamp'], ground: 'sky' },
  'ANIMAT.AIR_CONDITIONER.WALKTHROUGH.SCHEDULE': {
    motifs: ['spiral-calendar', 'alarm-clock', 'snowflake'],
    ground: 'lilac',
  },
  'ANIMAT.AIR_CONDITIONER.WALKTHROUGH.GROUPS': { motifs: ['house', 'AC', 'bed', 'couch-and-lamp'], ground: 'mint' },
  'TUTORIALS.AC.MANAGEMENT': { motifs: ['AC', 'house'], ground: 'mint' },
  'TUTORIALS.AC.DASHBOARD': { motifs: ['AC', 'thermometer'], ground: 'sky' },
  'TUTORIALS.AC.ACG_DASHBOARD': { motifs: ['AC', 'link', 'houses'], ground: 'mint' },
  'TUTORIALS.AC.PROGRAM_LIST': { motifs: ['AC', 'snowflake', 'sun', 'crescent-moon'], ground: 'lilac' },
  'TUTORIALS.AC.PROGRAM_DETAIL': { motifs: ['AC', 'control-knobs'], ground: 'sand' },
} satisfies PictureTable;
