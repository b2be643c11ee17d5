/*
 * Describes the dishwashers as one set of defaults and rows that depart from it. The rows choose
 * among four sets of programs and add the attributes, status or section flags that set a model
 * apart.
 */
import { modelsOf } from '../Model';
import {
  dishOptions,
  dishPrograms,
  optCompatibility,
  programsInPairs,
  programsWithBaskets,
  programsWithHalfLoadPro,
} from '../programs/dishPrograms';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/**
 * A row that offers one more option has to repeat this whole text and append to it, as in
 * option|diverter, because a new value for the attribute can't extend the old one.
 */
const option = Object.values(dishOptions).join('|');

/**
 * For each type, configurationsOf keeps the flags of the first model it meets, so the flag that
 * smooth turns off counts there only if no model of the same type comes earlier.
 */
export const dishwashers = modelsOf(
  'DW',
  {
    brand: 'mordan',
    programs: dishPrograms,
    options: dishOptions,
    attributes: { option, endOfCycleLock: '0' },
    settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1', waterHard: '1|2|3*|4|5' },
    status: `${READY_FOR_PROGRAM} saltStatus=0 rinseAidStatus=0`,
    sections: { ENABLE_NEW_PROGRAM_DETAIL: true, DW_STATISTICS_PROGRAMS_COUNTER: true },
  },
  {
    q36: ['MDW 14 S', { series: 'q36' }],
    q31: ['PDW 13', { brand: 'pelva', series: 'q31', programs: programsInPairs }],
    q42: [
      'TDW 16',
      {
        brand: 'tresk',
        series: 'q42',
        programs: programsWithBaskets,
        attributes: { option: `${option}|diverter`, baskets: '3', optCompatibility },
      },
    ],
    halfLoadPro: [
      'MDW 16 P',
      { series: 'q36', programs: programsWithHalfLoadPro, attributes: { option: `${option}|halfLoadPro` } },
    ],
    endOfCycleLock: ['MDW 14 L', { series: 'q36', attributes: { endOfCycleLock: '1' } }],
    smooth: [
      'PDW 13 FS',
      {
        brand: 'pelva',
        series: 'q31',
        attributes: { userInterface: 'SMOOTH', installation: 'FS' },
        sections: { ENABLE_NEW_PROGRAM_DETAIL: false },
      },
    ],
    noSaltSensor: ['PDW 10 Slim', { brand: 'pelva', series: 'q31', status: 'saltRefillDue=1' }],
    keepFresh: ['MDW 15 F', { series: 'q36', status: 'machMode=10' }],
  },
);
