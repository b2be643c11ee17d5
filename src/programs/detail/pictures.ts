/*
 * Describes pictures by key, each with its motifs and a ground, and one with an arrangement.
 * `satisfies` checks the entries against `PictureTable` but keeps the exact keys in the type of
 * `pictures`.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'DW.COMMAND_AND_CONTROL.OPEN_DOOR_END_CYCLE_ALERT': { motifs: ['DW', 'dashing-away', 'sparkles'], ground: 'sky' },
  'TD.E_STROVA_PRO_TUTORIAL.STEP_1': { motifs: ['TD', 't-shirt', 'sparkles'], ground: 'sky' },
  'TD.E_STROVA_PRO_TUTORIAL.STEP_2': { motifs: ['t-shirt', 'jeans', 'dress'], ground: 'butter', arrangement: 'shelf' },
  'TD.E_STROVA_PRO_TUTORIAL.STEP_3': { motifs: ['label', 'yarn', 'necktie'], ground: 'lilac' },
  'TD.E_STROVA_PRO_TUTORIAL.STEP_4': { motifs: ['TD', 'droplet', 'dashing-away'], ground: 'mint' },
  'TD.E_STROVA_PRO_TUTORIAL.STEP_5': { motifs: ['coat', 'sparkles'], ground: 'peach' },
} satisfies PictureTable;
