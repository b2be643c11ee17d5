/*
 * Describes the tumble dryers and the garment cabinets. The dryers share their settings, status
 * and section flags, and a row names its own programs only where they differ from dryingPrograms.
 * The cabinets stand apart, with programs and care times taken from one module.
 */
import { modelsOf } from '../Model';
import { cabinetPrograms, careTimes } from '../programs/cabinetPrograms';
import { dryingPrograms, programsByFabric, programsByIndex, programsWithHighLevels } from '../programs/dryingPrograms';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/**
 * The keys are names for other code to use and needn't match the series: plomb4k1 has the series
 * 4k1, and qirm is a version of kw4. The laundry centre takes its dryer from kw5, so renaming that
 * key breaks it, and changing its programs changes the laundry centre too.
 */
export const dryers = modelsOf(
  'TD',
  {
    brand: 'tresk',
    programs: dryingPrograms,
    attributes: { structure: 'heatPump' },
    settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1' },
    status: `${READY_FOR_PROGRAM} waterTankStatus=0`,
    sections: { ENABLE_NEW_PROGRAM_DETAIL: false, TD_STATISTICS_PROGRAMS_COUNTER: true },
  },
  {
    kw5: ['TTD 9 HP', { series: 'kw5' }],
    kw4: ['PTD 8', { brand: 'pelva', series: 'kw4' }],
    kw63: ['PTD 963', { brand: 'pelva', series: 'kw63', programs: programsByFabric }],
    highLevels: ['PTD 963 S', { brand: 'pelva', series: 'kw63', programs: programsWithHighLevels }],
    nkw63: ['PTD 1063', { brand: 'pelva', series: 'nkw63', programs: programsByFabric }],
    best: ['MTD 930', { brand: 'mordan', series: 'best' }],
    plomb317: ['MTD 817', { brand: 'mordan', series: 'plomb317' }],
    plomb4k1: ['TTD 941', { series: '4k1', attributes: { platform: 'VQP' } }],
    plomb4k1Renta: ['TTD 941 R', { series: '4k1', seriesVersion: 'renta' }],
    plomb4k3: ['TTD 943', { series: '4k3' }],
    plomb4k3Renta: ['TTD 943 R', { series: '4k3', seriesVersion: 'renta' }],
    plomb4k7: ['TTD 1047', { series: '4k7', attributes: { photoPlasmaFunction: 'tovSkelHygiene' } }],
    kormel: ['TTD 814', { series: 'kormel', programs: programsByIndex }],
    kormelPro: ['TTD 914 Pro', { series: 'kormelPro' }],
    plomb529: ['MTD 1029', { brand: 'mordan', series: 'plomb529' }],
    jv8: ['TTD 808', { series: 'JV8', programs: programsByFabric }],
    qirm: ['PTD 9 Q', { brand: 'pelva', series: 'kw4', seriesVersion: 'qirm' }],
    plain: ['MTD 8 C', { brand: 'mordan', attributes: { structure: 'condenser' } }],
  },
);

/**
 * The care times are turned into JSON text to fit in an attribute. They come from the same module
 * as the programs, so the two can be changed together.
 */
export const garmentCabinets = modelsOf(
  'NC',
  {
    brand: 'tresk',
    programs: cabinetPrograms,
    attributes: { remainingTimeMainCycle: JSON.stringify(careTimes) },
    settings: { lightStatus: 'off', touchToneStatus: 'on' },
    status: READY_FOR_PROGRAM,
  },
  { cabinet: ['TNC 5'] },
);
