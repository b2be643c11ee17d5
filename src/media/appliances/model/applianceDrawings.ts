/*
 * Maps an appliance type and an optional variant to a drawing and a colour family. The table holds
 * functions, not finished drawings, and a lookup picks a pair from it, then calls the function
 * unless its result is already stored. Types and variants that share a function also share the
 * resulting object, so callers mustn't change it.
 */
import type { ApplianceType } from '../../../appliances/model/ApplianceType.ts';
import type { Drawing, DrawingVariant } from './Drawing.ts';
import * as climate from './drawings/climate.ts';
import * as cooking from './drawings/cooking.ts';
import * as cooling from './drawings/cooling.ts';
import * as countertop from './drawings/countertop.ts';
import * as energy from './drawings/energy.ts';
import * as others from './drawings/others.ts';
import * as robot from './drawings/robot.ts';
import * as washing from './drawings/washing.ts';

/** The families that have a colour in the design system. */
export type ColorFamily =
  | 'base'
  | 'washer'
  | 'tumbleDryer'
  | 'dishwasher'
  | 'cabinet'
  | 'oven'
  | 'hood'
  | 'kettle'
  | 'blender'
  | 'heatPump'
  | 'acCool'
  | 'acHeat';

type Look = readonly [draw: () => Drawing, family: ColorFamily];
/**
 * A row begins with the same two items as a look, so the row itself can serve as the usual look.
 * The variants, if there are some, are at index 2.
 */
type Row = readonly [...usual: Look, variants?: Partial<Record<DrawingVariant, Look>>];

/**
 * Shared by all heating variants of a group. The cooling ones have no entry there, because the
 * group's usual look already is the cooling one.
 */
const heatingGroup: Look = [climate.heatingAirConditionerGroup, 'acHeat'];

/**
 * The record type demands a row for every appliance type, so adding a type without a drawing fails
 * to compile.
 */
const rows: Readonly<Record<ApplianceType | 'AC_GROUP', Row>> = {
  WM: [washing.washingMachine, 'washer'],
  WD: [washing.washerDryer, 'washer', { heating: [washing.dryingWasherDryer, 'tumbleDryer'] }],
  TD: [washing.dryer, 'tumbleDryer'],
  LC: [washing.laundryCentre, 'washer'],
  NC: [washing.garmentCabinet, 'cabinet'],
  DW: [washing.dishwasher, 'dishwasher'],
  REF: [
    cooling.refrigerator,
    'cabinet',
    { oneDoor: [cooling.oneDoorRefrigerator, 'cabinet'], freezer: [cooling.freezer, 'acCool'] },
  ],
  FRE: [cooling.freezer, 'acCool'],
  WC: [cooling.wineCellar, 'blender'],
  OV: [cooking.oven, 'oven'],
  MW: [cooking.microwave, 'oven'],
  TO: [cooking.toasterOven, 'oven'],
  IH: [cooking.hob, 'oven'],
  HO: [cooking.hood, 'hood'],
  SP: [cooking.probe, 'oven'],
  AF: [
    cooking.airFryer,
    'oven',
    { twoBaskets: [cooking.multiAirFryer, 'oven'], window: [cooking.airFryerWithWindow, 'oven'] },
  ],
  MAF: [cooking.multiAirFryer, 'oven'],
  KT: [countertop.kettle, 'kettle'],
  CM: [countertop.coffeeMaker, 'kettle'],
  BL: [countertop.blender, 'blender'],
  MB: [countertop.multiBlender, 'blender'],
  HB: [countertop.handBlender, 'blender'],
  CH: [countertop.chopper, 'blender'],
  AC: [
    climate.airConditioner,
    'acCool',
    {
      heating: [climate.heatingAirConditioner, 'acHeat'],
      coolingCassette: [climate.coolingCassette, 'acCool'],
      heatingCassette: [climate.heatingCassette, 'acHeat'],
      coolingDuct: [climate.coolingDuct, 'acCool'],
      heatingDuct: [climate.heatingDuct, 'acHeat'],
      coolingConsole: [climate.coolingConsole, 'acCool'],
      heatingConsole: [climate.heatingConsole, 'acHeat'],
      coolingTower: [climate.coolingTower, 'acCool'],
      heatingTower: [climate.heatingTower, 'acHeat'],
    },
  ],
  // A group has the variant of one of its units.
  AC_GROUP: [
    climate.airConditionerGroup,
    'acCool',
    {
      heating: heatingGroup,
      heatingCassette: heatingGroup,
      heatingDuct: heatingGroup,
      heatingConsole: heatingGroup,
      heatingTower: heatingGroup,
    },
  ],
  AP: [climate.airPurifier, 'cabinet'],
  AS: [climate.airScanner, 'cabinet'],
  VE: [climate.ventilation, 'hood'],
  AW: [climate.heatPump, 'heatPump', { cooling: [climate.coolingHeatPump, 'acCool'] }],
  WH: [energy.waterHeater, 'heatPump'],
  HW: [energy.heatPumpWaterHeater, 'heatPump'],
  WT: [energy.waterTank, 'heatPump'],
  IN: [energy.inverter, 'kettle'],
  TV: [others.television, 'blender'],
  RVC: [
    robot.robotVacuum,
    'hood',
    {
      docked: [robot.dockedRobot, 'hood'],
      homeward: [robot.homewardRobot, 'hood'],
      paused: [robot.pausedRobot, 'hood'],
      stuck: [robot.stuckRobot, 'hood'],
      calling: [robot.callingRobot, 'hood'],
    },
  ],
  CVC: [others.cordlessVacuum, 'hood'],
};

/**
 * Has no variants, so a type without a row looks the same whichever variant is asked for.
 */
const unknown: Row = [others.unknownAppliance, 'base'];
/**
 * A map can be asked for undefined or for any string. Indexing the plain object could also find
 * inherited names such as "constructor".
 */
const rowsByType = new Map<string | undefined, Row>(Object.entries(rows));

/**
 * Includes the group of air conditioners, but not the fallback for unknown types.
 */
export const drawnTypes = Object.keys(rows);

/** Drawings are computed lazily, when they are first shown: a home needs only a few of them. */
const drawn = new Map<Look[0], Drawing>();

/** The drawing of a type and its background colour. A variant that the type doesn't have is ignored. */
export function lookOf(type: string | undefined, variant?: DrawingVariant) {
  const row = rowsByType.get(type) ?? unknown;
  // For REF, "freezer" gives the freezer with "acCool". "docked" isn't among its variants, so the
  // row itself is used, and its first two items give the refrigerator with "cabinet". A missing
  // variant takes the same way.
  const [draw, family] = (variant && row[2]?.[variant]) ?? row;
  // The key is the function, not the type: FRE and the "freezer" variant of REF get one drawing,
  // computed once. The family isn't stored with it, since it comes from the chosen look.
  const drawing = drawn.get(draw) ?? draw();
  drawn.set(draw, drawing);
  return { drawing, family };
}
