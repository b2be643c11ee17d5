/*
 * Joins the demo's tables into what each type of appliance can be told, for `getDemoCommands` to
 * put into an answer. A plain type passes its table through `makePrograms` and adds its settings.
 * Laundry takes more steps: washing programs are first fitted to whether the machine dries, then
 * the extras are added as they are. A laundry centre builds a washer and a dryer in this way and
 * renames the parameters of both before it merges them.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import * as climate from './climate';
import * as cooking from './cooking';
import * as cooling from './cooling';
import { dishes, dishExtras, dishOptions } from './dishes';
import { drying, dryingExtras, garmentCare } from './drying';
import {
  DRY_LEVELS,
  makePrograms,
  readParameter,
  type Notes,
  type ProgramTable,
  type RemainingTimes,
} from './programTable';
import * as small from './small';
import { washerDrying, washing, washingExtras, washingOptions, vqpChoices } from './washing';
import * as water from './water';

type Programs = Record<string, CommandDefinition>;

/**
 * Each part may be absent: a hood has settings but no programs, a kettle programs but no settings.
 * `getDemoCommands` puts empty objects in the gaps.
 */
export interface CommandTable {
  programs?: Programs;
  /** What can be set while no program starts. */
  settings?: Notes;
  /** The model's options, by the cloud's slots. */
  options?: Record<string, string>;
  /** Attributes that only this type's model has. */
  attributes?: Record<string, string>;
}

/**
 * Merges from left to right into a new object, so a program name that occurs twice is taken from
 * the later table.
 */
const programsOf = (...tables: ProgramTable[]): Programs => Object.assign({}, ...tables.map(makePrograms));

/**
 * Builds a new record with the same names in the same order and leaves the one passed in as it
 * was.
 */
const each = (programs: Programs, change: (program: CommandDefinition) => CommandDefinition): Programs =>
  Object.fromEntries(Object.entries(programs).map(([name, program]) => [name, change(program)]));

/** Washing programs, with the drying that a washer-dryer adds to those that allow it. */
const washingPrograms = (dries: boolean, platform?: string) =>
  each(
    makePrograms(platform === 'VQP' ? { ...washing, common: { ...washing.common, ...vqpChoices } } : washing),
    ({ remainingTimes, parameters, ancillaryParameters, ...program }) => {
      // Drying times sit under `dryLevel` among the washing times. They are taken out here so that
      // a machine that only washes lists no time for drying.
      const { dryLevel, ...washingTimes } = remainingTimes as RemainingTimes;
      // Without drying times a program stays a plain wash, even in a washer-dryer.
      const addsDrying = dries && dryLevel !== undefined;
      // The added keys come after the spreads so that they win over what the program had.
      // Spreading false adds nothing, so a plain wash gains no `dryLevel`; otherwise 0 is offered
      // beside the real levels, for washing alone.
      return {
        ...program,
        remainingTimes: addsDrying ? remainingTimes : washingTimes,
        parameters: { ...parameters, ...(addsDrying && { dryLevel: readParameter(`0|${DRY_LEVELS}`) }) },
        ancillaryParameters: { ...ancillaryParameters, programType: readParameter(addsDrying ? 'W+D' : 'W') },
      };
    },
  );

/** The two units of a laundry centre share one dictionary: each puts its name before its parameters. */
const unit = (name: 'WM' | 'TD', programs: Programs) =>
  each(programs, ({ parameters = {}, ...program }) => ({
    ...program,
    parameters: Object.fromEntries(Object.entries(parameters).map(([key, value]) => [`${name}${key}`, value])),
  }));

/**
 * The extras are added after `washingPrograms` has run, so they get neither a dry level nor a new
 * `programType`.
 */
const washer = () => ({ ...washingPrograms(false), ...makePrograms(washingExtras) });
const dryer = () => programsOf(drying, dryingExtras);

/** What each type of appliance can be told. A table is made when it's asked for. */
export const commandTables: Partial<Record<ApplianceType, (platform?: string) => CommandTable>> = {
  WM: () => ({ programs: washer(), options: washingOptions }),
  // The one entry that uses the platform: VQP lays its own choices over the common ones of the
  // washing table.
  WD: (platform) => ({
    programs: { ...washingPrograms(true, platform), ...programsOf(washerDrying, washingExtras) },
    options: washingOptions,
  }),
  TD: () => ({ programs: dryer() }),
  // Only the keys in `parameters` get a prefix: `dryLevel` of the dryer becomes `TDdryLevel`.
  // Program names stay as they are, so a name that both units had would be taken from the dryer.
  LC: () => ({ programs: { ...unit('WM', washer()), ...unit('TD', dryer()) }, options: washingOptions }),
  NC: () => ({ programs: makePrograms(garmentCare) }),
  // The attribute `option` lists the same options as the slots, as
  // `halfLoad|extraDry|express|openDoor|hygiene|powerWash|tabs`. Both come from one constant and
  // can't drift apart.
  DW: () => ({
    programs: programsOf(dishes, dishExtras),
    options: dishOptions,
    attributes: { option: Object.values(dishOptions).join('|'), endOfCycleLock: '0' },
  }),

  OV: () => ({ programs: makePrograms(cooking.oven), settings: cooking.ovenSettings }),
  MW: () => ({ programs: makePrograms(cooking.microwave), settings: cooking.microwaveSettings }),
  TO: () => ({ programs: makePrograms(cooking.toasterOven) }),
  AF: () => ({ programs: makePrograms(cooking.airFryer) }),
  // The four zones on the map are the four that `zone` offers in the hob's programs.
  IH: () => ({
    programs: makePrograms(cooking.inductionHob),
    attributes: { zoneCombination: '0', skeuoMap: 'Z1|Z2|Z3|Z4' },
  }),
  HO: () => ({ settings: cooking.hoodSettings }),

  REF: () => ({ programs: makePrograms(cooling.refrigerator), settings: cooling.refrigeratorSettings }),
  FRE: () => ({ programs: makePrograms(cooling.freezer), settings: cooling.freezerSettings }),
  WC: () => ({ programs: makePrograms(cooling.wineCellar), settings: cooling.wineCellarSettings }),

  AC: () => ({
    programs: programsOf(climate.airConditioner, climate.airConditionerCare),
    settings: climate.airConditionerSettings,
  }),
  AP: () => ({ programs: makePrograms(climate.airPurifier), settings: climate.airPurifierSettings }),
  AS: () => ({ settings: climate.airScannerSettings }),
  // The attributes describe a single zone, in line with the settings, which offer temperatures for
  // zone 1 only.
  AW: () => ({
    programs: makePrograms(climate.heatPump),
    settings: climate.heatPumpSettings,
    attributes: { configSetup: 'zone1', zone1Type: 'mainController' },
  }),
  WH: () => ({ programs: makePrograms(water.waterHeater), settings: water.waterHeaterSettings }),
  HW: () => ({ programs: makePrograms(water.heatPumpWaterHeater), settings: water.heatPumpWaterHeaterSettings }),

  KT: () => ({ programs: makePrograms(small.kettle) }),
  BL: () => ({ programs: makePrograms(small.blender) }),
  RVC: () => ({ programs: makePrograms(small.robot), settings: small.robotSettings }),
  TV: () => ({ settings: small.televisionSettings }),
};
