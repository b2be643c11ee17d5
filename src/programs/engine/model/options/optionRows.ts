/*
 * Expands a compact table of options into one flat list of display records, once, when the module
 * loads. The table groups its rows by cluster, and a row names a sign, which stands for a pair of
 * icons: one for the newer screens and one for the older ones. Position carries meaning, as a
 * row's place in its group becomes its order and the group becomes its cluster. Texts are held as
 * keys, so the list doesn't depend on the language that is set when it's built.
 */
import type { CommandParameterKey } from '@/appliances/model/CommandParameterKey';
import type { GlyphName } from '@/media/icons/model/glyphs';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { mainText, otherText } from '../labels/textKeys';

/** Each icon by its name in the newer screens, then in the older ones. */
const signs = {
  ai: ['icon.cross.ai', 'tips'],
  air: ['icon.cross.wind', 'vokra317-weather-windy'],
  detergent: ['icon.wash.special-detergent', 'vokra317-detergent'],
  dirt: ['icon.wash.dirty-level-mid', 'vokra317-dirty-mid'],
  door: ['icon.wash.door', 'vokra317-door'],
  dry: ['icon.wash.dry', 'vokra317-dry'],
  eco: ['icon.cross.eco', 'energy-efficiency'],
  fabric: ['icon.wash.fabric', 'FabricType'],
  half: ['icon.wash.half-load', 'vokra317-half-load'],
  heat: ['icon.cross.temperature', 'vokra317-temp-on'],
  hygiene: ['icon.wash.hygiene', 'vokra317-hygiene'],
  iron: ['icon.wash.iron', 'vokra317-dry-iron'],
  load: ['icon.cross.weight', 'vokra317-load'],
  night: ['icon.wash.night', 'vokra317-night'],
  quick: ['icon.cross.rapid', 'vokra317-rapid'],
  rinse: ['icon.wash.rinse', 'vokra317-rinse'],
  soak: ['icon.wash.prewash', 'vokra317-prewash'],
  softener: ['icon.wash.softener', 'vokra317-softener'],
  spin: ['icon.wash.spin', 'vokra317-spin'],
  spray: ['icon.wash.spray', 'vokra317-spray'],
  stain: ['icon.wash.stain', 'vokra317-stain'],
  steam: ['icon.wash.steam', 'vokra317-steam-on'],
  sun: ['icon.cross.sun', 'vokra317-extra-dry'],
  tablet: ['icon.wash.tablet', 'vokra317-tablet'],
  time: ['icon.cross.time', 'clock'],
} as const satisfies Record<string, readonly [IconMonochromeName, GlyphName]>;

/** The groups of a program's page, from top to bottom. */
export const PAGE_CLUSTERS = ['main', 'options', 'autodose', 'more'] as const;
/** "drying" and "extraRinse" are the groups that the rows of these names summarize. */
export type Cluster = (typeof PAGE_CLUSTERS)[number] | 'drying' | 'extraRinse' | 'not-registered';

/**
 * The types guard the table: a key has to be a known command parameter, and a sign has to exist in
 * `signs`, so the lookup below can't come back empty. `shownOn` lists codes of appliance types
 * with a space between them, as in 'WM WD DW' for detergentPercent. An empty text names no type,
 * yet the row still gets its record, with label and icons. Several rows share a text, for example
 * stainType and stain, or goodNight and nightWashStatus, so a row is identified by its key and not
 * by its label.
 */
type Row = readonly [key: CommandParameterKey, text: string, sign: keyof typeof signs, shownOn: string];

/** Every option that the app knows, in the order in which it's shown. Its description is its text with "_DESCRIPTION". */
const rowsByCluster: readonly (readonly [Cluster, readonly Row[]])[] = [
  [
    'main',
    [
      ['prCode', mainText('FUNCTION'), 'ai', 'NC'],
      ['clothesNumSet', mainText('GARMENTS'), 'fabric', 'NC'],
      ['timeLevelSet', mainText('CARE_TIME'), 'time', 'NC'],
      ['temp', mainText('TEMPERATURE'), 'heat', 'WM WD'],
      ['spinSpeed', mainText('SPIN'), 'spin', 'WM WD'],
      ['dirtyLevel', mainText('DIRT'), 'dirt', 'WM WD'],
      ['mainWashTime', mainText('WASH_TIME'), 'time', 'WM WD'],
      ['rinseIterations', mainText('RINSES'), 'rinse', 'WM WD'],
      ['stainType', mainText('STAIN'), 'stain', ''],
      ['stain', mainText('STAIN'), 'stain', ''],
      ['texture', mainText('FABRIC'), 'fabric', ''],
      ['drying', mainText('DRYING'), 'dry', 'WD TD'],
      ['eStrova', mainText('REFRESH'), 'steam', 'WM WD TD'],
      ['tempLevel', mainText('HEAT'), 'heat', 'TD NC'],
      ['windSpeedLevel', mainText('AIR_FLOW'), 'air', 'TD NC'],
      ['steamLevel', mainText('STEAM'), 'steam', 'WM WD TD'],
      ['diverterLevel', mainText('BASKETS'), 'spray', 'DW'],
      ['duration', mainText('DURATION'), 'time', ''],
      ['cycleTime', mainText('DURATION'), 'time', ''],
    ],
  ],
  [
    'drying',
    [
      ['dryLevel', mainText('DRY_LEVEL'), 'dry', 'WD TD'],
      ['dryTime', mainText('DRY_TIME'), 'time', 'WD TD'],
      ['dryTimeMM', mainText('DRY_TIME'), 'time', 'WD TD'],
    ],
  ],
  [
    'extraRinse',
    [
      ['extraRinse1', otherText('EXTRARINSE1'), 'rinse', 'WM WD'],
      ['extraRinse2', otherText('EXTRARINSE2'), 'rinse', 'WM WD'],
      ['extraRinse3', otherText('EXTRARINSE3'), 'rinse', 'WM WD'],
    ],
  ],
  [
    'options',
    [
      ['prewash', otherText('PREWASH'), 'soak', 'WM WD'],
      ['tresk_SoakPrewashSelection', otherText('SOAK_PREWASH'), 'soak', 'WM WD'],
      ['extraRinse', otherText('EXTRARINSE'), 'rinse', 'WM WD'],
      ['acquaplus', otherText('ACQUAPLUS'), 'rinse', 'WM WD'],
      ['halfLoad', otherText('HALF_LOAD'), 'half', 'DW'],
      ['halfLoadPro', otherText('HALF_LOAD_PRO'), 'half', 'DW'],
      ['extraDry', otherText('EXTRA_DRY'), 'sun', 'DW'],
      ['express', otherText('EXPRESS'), 'quick', 'DW'],
      ['hygiene', otherText('HYGIENE'), 'hygiene', 'WM WD DW'],
      ['powerWash', otherText('POWER_WASH'), 'spray', 'DW'],
      ['intensive', otherText('INTENSIVE'), 'spray', 'DW'],
      ['maxiPlates', otherText('MAXI_PLATES'), 'load', ''],
      ['totalCare', otherText('TOTAL_CARE'), 'hygiene', ''],
      ['boostFan', otherText('BOOST_FAN'), 'air', ''],
      ['3rdRackBoost', otherText('TOP_RACK'), 'spray', ''],
      ['fastMode', otherText('FAST'), 'quick', 'WM WD TD'],
      ['speedUpStatus', otherText('SPEED_UP'), 'quick', 'WM WD TD'],
      ['intensiveMode', otherText('INTENSIVE'), 'spray', 'WM WD'],
      ['strongStatus', otherText('STRONG'), 'spin', 'WM WD TD'],
      ['energySavingStatus', otherText('ENERGY_SAVING'), 'eco', 'WM WD TD'],
      ['sterilizationStatus', otherText('STERILIZATION'), 'hygiene', 'TD NC'],
      ['photoPlasmaStatus', otherText('PHOTO_PLASMA'), 'air', 'WM WD TD NC'],
      ['bestIroning', otherText('BEST_IRONING'), 'iron', 'WM WD TD'],
      ['dryingManager', otherText('DRYING_MANAGER'), 'ai', 'WD TD'],
      ['hybrid', otherText('HYBRID'), 'quick', 'TD'],
    ],
  ],
  [
    'autodose',
    [
      ['autoDetergentStatus', otherText('AUTO_DETERGENT'), 'detergent', 'WM WD'],
      ['autoSoftenerStatus', otherText('AUTO_SOFTENER'), 'softener', 'WM WD'],
      ['detergentPercent', otherText('DETERGENT_DOSE'), 'detergent', 'WM WD DW'],
      ['softenerPercent', otherText('SOFTENER_DOSE'), 'softener', 'WM WD'],
      ['extraDose', otherText('EXTRADOSE'), 'detergent', 'WM WD'],
    ],
  ],
  [
    'more',
    [
      ['tabs', otherText('TABS'), 'tablet', 'DW'],
      ['threeInOne', otherText('THREE_IN_ONE'), 'tablet', 'DW'],
      ['openDoor', otherText('OPEN_DOOR'), 'door', 'DW'],
      ['anticrease', otherText('ANTICREASE'), 'iron', 'WM WD TD'],
      ['antiCreaseTime', otherText('TUMBLING'), 'spin', ''],
      ['permanentPressStatus', otherText('TUMBLING'), 'spin', 'WM WD TD'],
      ['freshAirStatus', otherText('KEEP_FRESH'), 'air', 'WM WD TD'],
      ['ironRemindStatus', otherText('SMART_AI'), 'ai', 'WD TD'],
      ['goodNight', otherText('GOODNIGHT'), 'night', 'WM WD TD'],
      ['nightWashStatus', otherText('GOODNIGHT'), 'night', 'WM WD'],
      ['silentMode', otherText('SILENT_MODE'), 'night', 'WM WD TD DW'],
    ],
  ],
];

/**
 * The order starts again at 1 in each cluster, so it can be compared only between rows of the same
 * cluster. For example, temp is the fourth row of "main" and gets 4, while prCode, dryLevel,
 * prewash and tabs all get 1, as they open their groups. To sort rows across clusters, the cluster
 * has to be compared first. A row that is put in the middle of a group raises the order of those
 * after it by one, without any number to be edited by hand.
 */
export const optionRows = rowsByCluster.flatMap(([cluster, rows]) =>
  rows.map(([key, label, sign, shownOn], index) => {
    // The pair is read by position, so its two names mustn't be swapped in `signs`. The row of
    // tabs, with the sign "tablet", gets 'icon.wash.tablet' as its icon and 'vokra317-tablet' as
    // its glyph. Because the description is derived from the label, rows that share a text share
    // their description too, as dryTime and dryTimeMM do. A new text therefore needs a second one
    // under the same key with the ending.
    const [icon, glyph] = signs[sign];
    return { key, label, description: `${label}_DESCRIPTION`, icon, glyph, cluster, order: index + 1, shownOn };
  }),
);
