import { isTD } from '@/appliances/model/ApplianceType';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isPlovendar } from '@/appliances/model/laundryTraits';
import { offeredValue } from '@/appliances/model/takenValue';
import { DRY_KEYS, isDryKey, isFixed, ownValueOf, valuesOf } from '../definitions';
import { badgesAt } from '../options/badges';
import { BOTH_BASKETS } from '../options/halfLoad';
import { enforceCompatibility, SET_ASIDE } from '../options/multiTank';
import { IRON_DRY, offersIronDry } from '../rules/changeRules';
import type { ParameterMaps } from '../rules/ParameterMaps';
import { stainName } from '../rules/ruleTables';
import { summedUpDrying, summedUpRinses } from '../rules/summaries';
import type { Changes } from '../rules/UpdateCommandParametersManager';
import { allowedDryLevelOf, ANTI_CREASE_MINUTES } from '../tresk/payloadRules';
import { updateTreskProgramRulesParameters } from '../tresk/programRules';
import { firstGiven, isOn, OFF, ON } from '../values';
import type { Cycle } from './ProgramDraft';

/** Whether the program allows this value. A drying parameter may also be off, as only one of them is in use. */
export function takes({ program }: Cycle, key: string, value: string) {
  const definition = program.parameters[key];
  if (!definition || (isDryKey(key) && value === OFF && !isFixed(definition))) return true;
  // A range without a step takes more than the handful of values to choose from.
  if (definition.typology === 'range' && !definition.incrementValue)
    return offeredValue(definition, value) !== undefined;
  const offered = valuesOf(definition);
  return offered.length === 0 || offered.includes(value);
}

/** Whether drying is the whole program, or a part that can't be left out. */
export function mustDry({ type, program: { parameters, ancillaryParameters } }: Cycle) {
  const programType = ownValueOf(ancillaryParameters.programType);
  const ways = DRY_KEYS.flatMap((key) => parameters[key] ?? []);
  if (isTD(type) || programType === WashingTypes.DRY || programType === WashingTypes.SD) return true;
  return ways.length > 0 && !ways.some((way) => valuesOf(way).includes(OFF));
}

type Step = (maps: ParameterMaps, cycle: Cycle, chosen: Changes) => void;

/** A rule may set a value that this program doesn't offer. It's replaced by the program's default. */
const keepWithinProgram: Step = (maps, cycle) => {
  for (const [key, value] of Object.entries(maps.parameters)) {
    const own = ownValueOf(cycle.program.parameters[key]);
    if (own !== undefined && !takes(cycle, key, value ?? '')) maps.updateParam(key, own);
  }
};

/**
 * Only one drying parameter is used at a time: the one just chosen, else the level, else the program's default, else the
 * level that it allows. A dryer can steam instead.
 */
const dryOneWay: Step = (maps, cycle, chosen) => {
  const { records } = maps;
  if (!records.drying) return;
  const ways = ['dryLevel', 'dryTime', 'dryTimeMM'].filter((key) => records[key]?.isVisible);
  const inUse = ways.filter((key) => isOn(records[key]?.value));
  const used = inUse.find((key) => key in chosen) ?? inUse[0];
  const proposed = (key: string) => ownValueOf(cycle.program.parameters[key]);
  const steamsInstead = isTD(cycle.type) && isOn(maps.parameters.steamLevel);

  if (used) maps.resetParamsValue(inUse, used);
  else if ((mustDry(cycle) && !steamsInstead) || chosen.drying === ON) {
    const key = ways.find((way) => isOn(proposed(way))) ?? ways[0] ?? '';
    const offered = valuesOf(cycle.program.parameters[key]);
    const allowed = key === 'dryLevel' && offered.find((value) => value === allowedDryLevelOf(cycle.program));
    const value = [proposed(key), allowed, ...offered].find(isOn);
    if (value) maps.updateParam(key, value);
  }
  maps.changeRecord('drying', (drying) => summedUpDrying(drying, records));

  const dries = records.drying.value === ON;
  maps.updateParam('dryProgFlag', dries ? ON : OFF);
  maps.updateParam('dryLevelAllowed', records.dryLevel?.value ?? OFF);
  if (dries) maps.updateParam('steamLevel', OFF);
  const isBound = offersIronDry(maps) || DRY_KEYS.some((key) => key in chosen);
  if (isBound && records.dryLevel && records.dryLevel.value !== IRON_DRY) maps.updateParam('bestIroning', OFF);
};

const sumUpRinses: Step = (maps, _, chosen) => {
  const { dependOn = [], selectedDependency } = maps.records.extraRinse ?? {};
  const first = selectedDependency ?? dependOn.find((key) => maps.records[key]?.isVisible);
  if (chosen.extraRinse === OFF) maps.resetParamsValue(dependOn, 'extraRinse');
  if (chosen.extraRinse === ON && first) maps.updateParam(first, ON);
  maps.changeRecord('extraRinse', (row) => summedUpRinses(row, maps.records));
};

const timeTumbling: Step = (maps, _, { permanentPressStatus }) => {
  if (permanentPressStatus) maps.updateParam('antiCreaseTime', isOn(permanentPressStatus) ? ANTI_CREASE_MINUTES : OFF);
};

/** Falls back to the first care time that is offered for this number of garments, and sets the cycle's duration. */
const timeCare: Step = (maps) => {
  const { options = [] } = maps.records.timeLevelSet ?? {};
  const time = options.find(({ value }) => value === maps.parameters.timeLevelSet) ?? options[0];
  const minutes = firstGiven(time?.additionalInfo?.minutes);
  if (!time || !minutes) return;
  maps.updateParam('timeLevelSet', time.value);
  maps.updateParam('cycleTime', minutes);
};

/** Where the basket can be chosen, that row replaces the half-load switch. Without a choice both baskets are used. */
const placeHalfLoad: Step = (maps, { hasHalfLoadPro }, chosen) => {
  if (!hasHalfLoadPro || !maps.records.halfLoadPro) return;
  const isUnplaced = isOn(maps.parameters.halfLoad) && !isOn(maps.parameters.halfLoadPro);
  if (isUnplaced && !('halfLoadPro' in chosen)) maps.updateParam('halfLoadPro', BOTH_BASKETS);
  maps.updateParam('halfLoad', isOn(maps.parameters.halfLoadPro) ? ON : OFF);
  maps.changeRecord('halfLoad', () => ({ isVisible: false }));
};

/** One basket alone is a half load, and a full one needs both. */
const divertHalfLoad: Step = (maps, _, { halfLoad, diverterLevel }) => {
  if (isOn(diverterLevel) && diverterLevel !== BOTH_BASKETS) maps.updateParam('halfLoad', ON);
  if (halfLoad === OFF) maps.updateParam('diverterLevel', BOTH_BASKETS);
};

const keepTanksCompatible: Step = (maps, cycle, chosen) => {
  const tanks = Object.entries(maps.records).flatMap(([key, record]) => {
    if (!record?.isVisible || !isAutodoseMultiTankParam(key)) return [];
    const { liquidType, dose, lastChanged } = record.additionalInfo ?? {};
    const isIdle = record.value === SET_ASIDE || !isOn(record.value);
    const wanted = isIdle && !(key in chosen) && isOn(dose) ? dose : record.value;
    return [
      {
        key,
        value: firstGiven(wanted) ?? OFF,
        type: firstGiven(liquidType),
        lastChanged: key in chosen ? 0 : Number(lastChanged ?? 0) - 1,
      },
    ];
  });
  enforceCompatibility(tanks).forEach(({ key, value, lastChanged }, index) =>
    maps.updateParam(key, takes(cycle, key, value) ? value : OFF, { dose: tanks[index]?.value, lastChanged }),
  );
};

/** Applies the values that the program's rules would force at the start, so that the page already shows them. */
const obeyProgramRules: Step = (maps, { appliance, program, isTresk }, chosen) => {
  const obeysAll = isPlovendar(appliance.series);
  if (!isTresk || !(obeysAll || maps.records.eStrova)) return;
  const ruled = updateTreskProgramRulesParameters({
    ...maps.getParameters(),
    activeAppliance: appliance,
    originalCommand: program,
  });
  // A refresh that was started on the washer doesn't tell its fabric, so only a chosen one may raise the heat.
  const mayRaise = obeysAll || 'eStrova' in chosen;
  for (const [key, value] of Object.entries(ruled.parameters)) {
    const isRaised = Number(value) > Number(maps.parameters[key]);
    if (value !== undefined && value !== maps.parameters[key] && (mayRaise || !isRaised)) maps.updateParam(key, value);
  }
};

/** Several stains share one value, so the name is stored too: else a favourite for tea might reopen as coffee. */
const nameStain: Step = (maps, { program }) => {
  const stain = maps.records.stainType?.options.find(({ isSelected, value }) => isSelected && isOn(value));
  const name = stain ? stainName(stain.label) : ownValueOf(program.ancillaryParameters.stainTypeKey);
  if (name) maps.updateAncillary('stainTypeKey', name);
};

const markColdWash: Step = (maps) =>
  maps.changeRecord('temp', ({ value, badge }) => ({ badge: badgesAt(value, badge) }));

const steps = [
  dryOneWay,
  sumUpRinses,
  timeTumbling,
  timeCare,
  placeHalfLoad,
  divertHalfLoad,
  keepTanksCompatible,
  obeyProgramRules,
  keepWithinProgram,
  nameStain,
  markColdWash,
];

/** Run after the rules for single options: makes the combination valid, so that it can be sent just as it's shown. */
export function settle(maps: ParameterMaps, cycle: Cycle, chosen: Changes = {}) {
  keepWithinProgram(maps, cycle, chosen);
  for (const step of steps) step(maps, cycle, chosen);
  return maps.getParameters();
}
