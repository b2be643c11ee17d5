/*
 * Describes the hoods, which have settings but no programs. The settings are stacked from small
 * groups, lit and delayed, and each row takes as many as its model has.
 */
import { modelsOf } from '../Model';
import type { Notes } from '../programTable';

const lit: Notes = { onOffStatus: 'on', windSpeed: '0*|1|2|3|4', lightStatus: 'off' };
const delayed: Notes = { delayTimeStatus: 'off', delayTime: '5..60/5=15' };

const complete: Notes = {
  ...lit,
  ...delayed,
  whiteLightTemp: '0*|3000|4000|6500',
  rgbLightStatus: 'off',
  rgbLightColors: '?ffffff',
  fromWatchdog: 'off',
};

/**
 * Order matters in the pelva row: its windSpeed follows the spreads, so the range 0 to 3 replaces
 * the list from lit.
 */
export const hoods = modelsOf(
  'HO',
  {},
  {
    tresk: ['THO 90', { brand: 'tresk', settings: complete }],
    mordan: ['MHO 60', { brand: 'mordan', settings: complete }],
    pelva: ['PHO 60', { brand: 'pelva', settings: { ...lit, ...delayed, windSpeed: '0..3/1=0' } }],
    whiteLight: ['KHO 70', { brand: 'korbe', settings: { ...lit, whiteLightTemp: '3000|4000*|6500' } }],
    speedsOnly: ['KHO 50', { brand: 'korbe', settings: { windSpeed: '0*|1|2|3' }, status: 'onOffStatus=1' }],
  },
);
