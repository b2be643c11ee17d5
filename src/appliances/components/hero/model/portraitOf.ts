/*
 * Translates an appliance and its phase into what the drawing needs: type, state and variant. The
 * state comes from an ordered list of checks on connection and phase, the variant from the type
 * with its own source for each: series, model, mode or phase. The two are worked out
 * independently, so an appliance that is offline or off can still have a variant.
 */
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { isConnected } from '@/appliances/model/isConnected';
import { AtwMachMode } from '@/appliances/model/machineModes';
import type { Phase } from '@/appliances/model/phases/Phase';
import { ACSeries } from '@/appliances/model/series';
import type { ApplianceState, DrawingVariant, Portrait } from '@/media/appliances/model/Drawing';
import { getUprightMonodoorREFIconNew } from '@/media/icons/model/getApplianceIconHubNew';
import { getAFSkeumorphic } from './getAFSkeumorphic';

/**
 * The sets accept `undefined`, so an unknown phase can be looked up without a check and is simply
 * not found.
 */
const setOf = (...phases: Phase[][]) => new Set<Phase | undefined>(phases.flat());

/**
 * Phases in which something runs. A phase that is in neither this set nor `faults` is drawn idle,
 * unless the type never rests, so a new running phase has to be added here.
 */
const atWork = setOf(
  ['RUNNING', 'PROCESSING', 'STARTING_PROGRAM', 'RESUMING_PROGRAM', 'PAUSING_PROGRAM', 'HEATING'],
  [
    'WEIGHTING',
    'PRE_WASHING',
    'COLD_PRE_WASH',
    'HOT_PRE_WASH',
    'WASHING',
    'RINSE',
    'HOT_RINSE',
    'SPIN',
    'STEAM',
    'REFRESH',
  ],
  ['DRYING', 'HEAT_STROKE', 'COOLDOWN', 'TUMBLING', 'TUMBLING_START', 'TUMBLING_TD', 'KEEP_FRESH_MODE'],
  ['SKIP_PHASE', 'CALIBRATION', 'CHECKUP'],
  ['PREHEATING', 'COOKING', 'WATER_DISCHARGE', 'BLENDING', 'KEEP_WARM', 'STERILIZING', 'CLEANING', 'BACK_TO_DOCK'],
  ['COOLING', 'WORKING', 'PURIFYING', 'NIGHT_MODE', 'TEN_DEGREE_HEATING', 'MAINTENANCE'],
);
const faults = setOf(['ERROR', 'ERROR_FULL_TANK']);

/**
 * `satisfies` checks the codes against the known types, while the set itself can be asked about
 * any string.
 */
const tireless = new Set<string | undefined>(['REF', 'FRE', 'WC', 'AS', 'IN'] satisfies ApplianceType[]);
/** Types without a start and an end: they cool, measure or convert all the time, unless they are switched off. */
export const neverRests = (type: string | undefined) => tireless.has(type);

/**
 * The first check that fits decides, so their order is the rule: contents only, offline, fault,
 * off, then at work.
 */
function stateOf(appliance: Appliance, phase: Phase | undefined, isOnline: boolean): ApplianceState {
  // Has to come before the connection check, or an appliance that never connects would be drawn
  // offline for good.
  if (isContentsOnly(appliance)) return 'idle';
  if (!isOnline) return 'offline';
  if (faults.has(phase)) return 'faulty';
  // Has to come before the last line, or a wine cooler that is switched off would still be drawn
  // working.
  if (phase === 'OFF') return 'idle';
  return atWork.has(phase) || neverRests(appliance.applianceTypeName) ? 'working' : 'idle';
}

/**
 * Keyed by the icon that the series gets, so the drawing and the icon agree on the doors. Other
 * icons give no variant.
 */
const doorsOf: Readonly<Record<string, DrawingVariant | undefined>> = {
  'icon.cool.fridge': 'oneDoor',
  'icon.cool.freezer': 'freezer',
};
const drying = setOf(['DRYING', 'HEAT_STROKE', 'COOLDOWN']);
const heating = setOf(['HEATING', 'TEN_DEGREE_HEATING']);
/** The code of an air conditioner's heating mode. The phase doesn't always show the mode. */
const HEATING_MODE = '4';
/**
 * The mode alone doesn't settle it: in a cooling mode the phase can still be heating, and then the
 * drawing isn't a cooling one.
 */
const heatPumpCooling = new Set<string | undefined>([AtwMachMode.COOL, AtwMachMode.COOL_DHW]);

/** An air fryer's other forms. All else looks like the usual one. */
const fryers: Readonly<Record<string, DrawingVariant | undefined>> = {
  SDA_AF_DOBREN_DRAWER: 'twoBaskets',
  SDA_AF_MORVA_VIEW: 'window',
};

/** The air conditioners that don't hang on the wall, by their series. */
const airConditionerForms = new Map<string | undefined, 'Cassette' | 'Duct' | 'Console' | 'Tower'>([
  [ACSeries.cassette, 'Cassette'],
  [ACSeries.duct, 'Duct'],
  [ACSeries.console, 'Console'],
  [ACSeries.cabinet, 'Tower'],
]);

/**
 * Undefined means the usual drawing of the type. Each type returns on its own line, and only air
 * conditioners, single or grouped, get past the fifth check.
 */
function variantOf(appliance: Appliance, phase: Phase | undefined) {
  const { applianceTypeName: type, modelName, series, seriesVersion, lastShadow } = appliance;
  // The last reported mode, used even when the appliance is off or offline.
  const mode = lastShadow?.parameters?.machMode?.parNewVal;
  if (type === 'AW') return heatPumpCooling.has(mode) && !heating.has(phase) ? 'cooling' : undefined;
  if (type === 'REF') return doorsOf[getUprightMonodoorREFIconNew(seriesVersion)];
  if (type === 'AF') return fryers[getAFSkeumorphic(modelName, seriesVersion)];
  if (type === 'WD') return drying.has(phase) ? 'heating' : undefined;
  if (type !== 'AC' && type !== 'AC_GROUP') return undefined;
  // Either sign is enough. With `machMode=4` and silent sleep the phase may name the night, but
  // the mode still says heating.
  const isHeating = heating.has(phase) || mode === HEATING_MODE;
  const form = airConditionerForms.get(series);
  // These forms come in two colours only, so every mode but heating counts as cooling: a duct in
  // mode 1 gives `coolingDuct`. A wall unit in the same mode goes on to the next line and gets
  // undefined. `as const` keeps the exact names for the type check.
  if (form) return `${isHeating ? 'heating' : 'cooling'}${form}` as const;
  return isHeating ? 'heating' : undefined;
}

/** How an appliance is drawn in its phase, on its card and on its dashboard. */
export const portraitOf = (
  appliance: Appliance,
  phase: Phase | undefined,
  isOnline = isConnected(appliance),
): Portrait => ({
  type: appliance.applianceTypeName,
  state: stateOf(appliance, phase, isOnline),
  variant: variantOf(appliance, phase),
});
