/*
 * Describes the hobs, whose programs depend on the attributes of each model. A model's zoneConfig
 * lists its zones by type, and their positions give the zone numbers used in the program
 * parameters and the resting status. The programs come from two tables: standard ones with a
 * single phase, and open ones whose five phases can all be filled in.
 */
import { modelsOf, type ModelRow } from '../Model';
import { makePrograms, type Notes } from '../programTable';

/**
 * Crosses phase numbers with values: the numbers 2 and 3 with { Power: '0' } give prPhase2_Power
 * and prPhase3_Power, both '0'.
 */
const phases = (numbers: number[], values: Notes): Notes =>
  Object.fromEntries(
    numbers.flatMap((phase) => Object.entries(values).map(([name, value]) => [`prPhase${phase}_${name}`, value])),
  );

/** One phase each: its power level, minutes and temperature. A sensor holds the heat of those that name one. */
const standardRows = `
  program                  prPhase1_Power prPhase1_Time prPhase1_Temp sensorAlgoId probe
  IOT_STANDARD_MANUAL      1..9/1=6       0..240/1=15   0..180/1=0    -            0*|1
  IOT_STANDARD_BOILING     9              0..120/1=20   100           1            0
  IOT_STANDARD_SIMMERING   4              0..180/1=40   0..180/1=90   -            0*|1
  IOT_STANDARD_PAN_FRYING  7              0..60/1=12    180           2            0
  IOT_STANDARD_GRILLING    8              0..60/1=10    220           3            0
  IOT_STANDARD_DEEP_FRYING 8              0..60/1=15    175           4            0
  IOT_STANDARD_MELTING     1              0..60/1=10    45            -            0
  IOT_STANDARD_KEEP_WARM   2              0..180/1=60   70            -            0
`;

/** They take their phases from whoever starts them, and a recipe brings its own code. */
const openRows = `
  program            prCode sensorAlgoId +programFamily
  IOT_U_CREATE       102    -            [recipe]
  IOT_SPECIAL_GUIDED 103    0..4/1=0     [special]
  IOT_RECIPE         ?200   -            [recipe]
`;

/** Zones that can be joined are named by a bit each, and some lines are told no zone at all. */
function zoneNotes({ zoneCombination, zoneConfig = '', findsPan }: Readonly<Record<string, string>>): Notes {
  const zones = zoneConfig.split('|').map((_, index) => index + 1);
  // This has to come first: a hob that has findsPan and also the combination 0 would otherwise be
  // given zones by the next line.
  if (findsPan) return {};
  // The star follows the joined list, so it marks the last zone: four zones give 1|2|3|4*.
  if (zoneCombination === '0') return { zone: `${zones.join('|')}*` };
  // Zone n is the bit 1 << (n - 1), written as two hex digits. Five zones give 01|02|04|08|10*,
  // where 10 is hexadecimal for 16.
  return { zoneMap: `${zones.map((zone) => (1 << (zone - 1)).toString(16).padStart(2, '0')).join('|')}*` };
}

const programs: ModelRow['programs'] = (attributes) => {
  const common = { ...zoneNotes(attributes), powerManagement: '0..5/1=0', '+remoteActionable': '1' };
  // Standard programs fill in phase 1 from their rows, and the other four phases are set to zero
  // here.
  const unused = phases([2, 3, 4, 5], { Power: '0', Time: '0', Temp: '0' });
  // Every range starts at 0, so a recipe with fewer than five phases can leave the rest at zero.
  const open = phases([1, 2, 3, 4, 5], { Power: '0..9/1=0', Time: '0..240/1=0', Temp: '0..250/1=0' });
  return makePrograms(
    {
      prefix: 'PROGRAMS.IH.',
      rows: standardRows,
      common: { ...common, ...unused, '+remoteVisible': '1', '+programFamily': '[standard]' },
    },
    { prefix: 'PROGRAMS.IH.', rows: openRows, common: { ...common, ...open, probe: '0*|1', '+remoteVisible': '0' } },
  );
};

/** A hob with these types of zones, all cold. */
const withZones = (series: string, zoneConfig: string, attributes?: ModelRow['attributes']): ModelRow => ({
  series,
  attributes: { zoneConfig, ...attributes },
  status: zoneConfig
    .split('|')
    .flatMap((_, index) => ['prCode', 'power', 'hotStatus'].map((name) => `${name}Z${index + 1}=0`))
    .join(' '),
});

const FOUR_COILS = 'coil|coil|coil|coil';
/**
 * The order counts: the two flex zones are zones 1 and 2, which are also the two that
 * zoneConfiguration gives a probe.
 */
const ONE_FLEX = 'flex|flex|coil|coil';

/** Only the two zones on the left work with the probe, and the last one has no sensor. */
const zoneConfiguration = JSON.stringify({
  zone1: { sensor: 1, probe: 1 },
  zone2: { sensor: 1, probe: 1 },
  zone3: { sensor: 1 },
  zone4: {},
});

/**
 * Where a row has a skeuoMap, it names each zone of the zoneConfig once, so a zone added to one
 * has to be added to the other. The powerManagement setting starts at 1, whereas the programs also
 * accept 0.
 */
export const hobs = modelsOf(
  'IH',
  {
    brand: 'tresk',
    programs,
    attributes: { zoneCombination: '0', power: '9' },
    settings: { powerManagement: '1..5/1=5' },
    status: 'remoteCtrValid=1',
  },
  {
    kivra6: ['TIH 64', withZones('kivra6', ONE_FLEX, { probe: '1' })],
    kivra4: ['MIH 60', { ...withZones('kivra4', FOUR_COILS), brand: 'mordan' }],
    zoneMap: [
      'TIH 80 Flex',
      withZones('velbrinPro', 'flex|flex|coil|coil|maxicoil', { zoneCombination: '3', skeuoMap: 'Z2|Z1|Z4|Z5|Z3' }),
    ],
    nimbrel: ['TIH 90', withZones('nimbrel', ONE_FLEX, { findsPan: '1' })],
    double: ['TIH 2x30', withZones('double', ONE_FLEX, { findsPan: '1' })],
    skarn317: ['TIH 85', withZones('s-karn317', ONE_FLEX, { zoneConfiguration, probe: '1' })],
    threeCoils: ['TIH 45', withZones('quorrel', 'coil|coil|coil')],
    maxiCoil: ['TIH 63', withZones('newQuorrel', 'coil|coil|maxicoil', { skeuoMap: 'Z3|Z1|Z2' })],
    oneFlex: ['TIH 58 Flex', withZones('s-karn142', 'flex|flex|coil')],
    twoFlex: ['TIH 68 Flex', withZones('kivra6nqs', 'flex|flex|flex|flex')],
    sixZones: ['TIH 96 Flex', withZones('velbrin', 'flex|flex|flex|flex|flex|minicoil')],
    contentsOnly: ['PIH 60', { brand: 'pelva', connectivity: 'none' }],
    nfc: ['PIH 62', { brand: 'pelva', connectivity: 'nfc' }],
  },
);
