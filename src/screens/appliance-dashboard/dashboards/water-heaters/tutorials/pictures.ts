/*
 * Gives each animation of the water heater walkthroughs three motifs and a background. The step
 * tables put their keys together from a prefix and a number, such as ANIMAT.WQ5_STEP2, so a key
 * that is renamed here must be changed there too, and a search for the full key won't find that
 * place.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks every row but keeps the exact keys in the type, which an annotation with
 * `PictureTable` could widen.
 */
export const pictures = {
  'ANIMAT.WATERHEATER.1_SHOWERS': { motifs: ['HW', 'shower', 'droplet'], ground: 'sky' },
  'ANIMAT.WATERHEATER.2_ECOMODE': { motifs: ['HW', 'leaf-fluttering-in-wind', 'alarm-clock'], ground: 'mint' },
  'ANIMAT.WATERHEATER.3_STERILIZATION': { motifs: ['HW', 'shield', 'sparkles'], ground: 'peach' },
  'ANIMAT.HW.SCENARIO.STEP_1': { motifs: ['battery', 'droplet', 'sun'], ground: 'butter' },
  'ANIMAT.HW.SCENARIO.STEP_2': { motifs: ['chart-decreasing', 'coin', 'high-voltage'], ground: 'mint' },
  'ANIMAT.HW.SCENARIO.STEP_3': { motifs: ['bathtub', 'thermometer', 'bubbles'], ground: 'sky' },
  'ANIMAT.WQ5_STEP1': { motifs: ['WH', 'thermometer', 'mobile-phone'], ground: 'sky' },
  'ANIMAT.WQ5_STEP2': { motifs: ['WH', 'alarm-clock', 'shower'], ground: 'lilac' },
  'ANIMAT.WQ5_STEP3': { motifs: ['WH', 'bar-chart', 'seedling'], ground: 'mint' },
  'ANIMAT.KZ8_STEP1': { motifs: ['WH', 'shower', 'bathtub'], ground: 'sky' },
  'ANIMAT.KZ8_STEP2': { motifs: ['WH', 'spiral-calendar', 'droplet'], ground: 'lilac' },
  'ANIMAT.KZ8_STEP3': { motifs: ['WH', 'bar-chart', 'coin'], ground: 'mint' },
} satisfies PictureTable;
