/*
 * Assembles the catalogue of option records once, when the module loads. Each row of `optionRows`
 * gives the texts, icon and place, `particulars` adds fields for some keys, and `buildParameter`
 * fills in the defaults. The records are shared by whoever imports the map.
 */
import type { CommandParameterKey } from '@/appliances/model/CommandParameterKey';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { DRY_KEYS } from '../definitions';
import { units } from '../labels/optionLabels';
import { buildParameter } from './buildParameter';
import { optionRows } from './optionRows';
import { parameterOptions } from './parameterOptions';
import type { ParameterView } from './ParameterView';

/**
 * The row "extraRinse" is custom and only summarizes these three, which are the real parameters.
 */
export const EXTRA_RINSES = ['extraRinse1', 'extraRinse2', 'extraRinse3'] as const;

/** Each of them changes how long the program takes, so one can be on at a time. */
export const KINDRA_KEYS = ['fastMode', 'intensiveMode', 'energySavingStatus', 'strongStatus'] as const;

const { WASH, WASH_DRY, WASH_PLUS_DRY, WASH_PLUS_DRY_PLUS_STEAM } = WashingTypes;
/**
 * Programs that only dry aren't in the list.
 */
const whileWashing = { isValidInThisProgramTypes: [WASH, WASH_DRY, WASH_PLUS_DRY, WASH_PLUS_DRY_PLUS_STEAM] };
/**
 * Marks options whose choice opens the explaining popup.
 */
const explained = { hasModalOnPressOption: true };

/** Further fields, beside those of the table `optionRows`. */
const particulars: { readonly [Key in CommandParameterKey]?: Partial<ParameterView> } = {
  temp: { ...whileWashing, ...explained },
  spinSpeed: whileWashing,
  dirtyLevel: { ...whileWashing, options: parameterOptions.dirtyLevel('WM') },
  mainWashTime: whileWashing,
  rinseIterations: whileWashing,
  stain: explained,
  stainType: { ...explained, options: parameterOptions.stain() },
  drying: { model: 'custom', dependOn: DRY_KEYS, options: parameterOptions.drying('WD') },
  dryLevel: { options: parameterOptions.dryLevel() },
  dryTime: { options: parameterOptions.dryTime() },
  eStrova: { model: 'custom', typology: 'enum', isVisible: true, options: parameterOptions.eStrova('WD') },
  tempLevel: { options: parameterOptions.tempLevel('TD') },
  windSpeedLevel: { options: parameterOptions.windSpeedLevel('TD') },
  steamLevel: { options: parameterOptions.steamLevel('WM') },
  extraRinse: { model: 'custom', value: '0', dependOn: EXTRA_RINSES, options: parameterOptions.extraRinse('WM') },
  detergentPercent: { options: parameterOptions.autodoseOptions() },
  softenerPercent: { options: parameterOptions.autodoseOptions() },
  sterilizationStatus: explained,
  openDoor: explained,
};

/** The record of every option that the app knows. Don't mutate them: copy a record to set its values. */
export const COMMAND_PROGRAMS_MAP: Readonly<Record<string, ParameterView | undefined>> = Object.fromEntries(
  optionRows.flatMap(({ key, label, description, icon, cluster, order, shownOn }) => {
    // Cluster and order are the same for each type, and only the visibility differs: a row shown
    // on WD alone gets isVisible true there and false for WM, TD, DW and NC.
    const applianceTypes = Object.fromEntries(
      ['WM', 'WD', 'TD', 'DW', 'NC'].map((type) => [type, { cluster, order, isVisible: shownOn.includes(type) }]),
    );
    // The unit may be a text key and not a finished symbol; options without one get an empty text.
    const row = { label, description, icon, cluster, order, applianceTypes, unitOfMeasure: units[key] ?? '' };
    // The particulars are spread last, so their fields win over the row's. The built object has a
    // single key, so each row yields one pair, and if two rows shared a key the later would win.
    return Object.entries(buildParameter(key, { ...row, ...particulars[key] }));
  }),
);
