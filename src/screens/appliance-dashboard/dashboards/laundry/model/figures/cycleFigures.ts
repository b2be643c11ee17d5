import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getCycleDurationInSelection } from '@/appliances/model/durations/getCycleDurationInSelection';
import { getWashingTypeFromParams, WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { dryTimeValueMapping } from '@/programs/engine/model/labels/valueLabels';
import { runsEmpty } from '../checkUpPrograms';
import { calculateEnergyLabelTD, energyEfficiencyDWfunction, toLevel } from './energyLabels';
import { getEnergyLabelValue } from './energyLevel';
import { getCycleLoadCapacity } from './loadCapacity';

type Values = Readonly<Record<string, unknown>>;

export interface CycleFigures {
  minutes?: number;
  /** From 1 to 5 (best); 0 if unknown. */
  energy: number;
  water: number;
  /** The load in kg without the unit, "half" or "full" for a dishwasher, or the text for "not defined". */
  loadCapacity: string;
}

/**
 * Calculates a program's figures for the chosen values. `type` is the type of appliance, or the unit of a laundry
 * centre. A dishwasher's program has the energy class of the cloud's table, if that's given and names it.
 */
export function cycleFigures(
  type: string,
  program: CommandDefinition,
  chosen: Values,
  classes?: readonly unknown[],
): CycleFigures {
  const definitions = withoutUnit(program.parameters ?? {});
  const ancillaryParameters = withoutUnit(mapCommandParameters(program.ancillaryParameters));
  const parameters = withoutUnit(chosen);
  const washingType = getWashingTypeFromParams(ancillaryParameters.programType, parameters);
  const minutes = getCycleDurationInSelection(type, parameters, ancillaryParameters, program);

  function energy() {
    const { programName } = program;
    if (isDW(type)) return energyEfficiencyDWfunction(classes, { programName, parameters, ancillaryParameters });
    if (isTD(type) || washingType === WashingTypes.DRY) {
      const of = ({ dryLevel, dryTime, dryTimeMM }: Values) => {
        // A program may propose a numbered time beside its level, which goes first.
        const isByLevel = Number(dryLevel) > 0;
        const time = Number(dryTimeMM) > 0 || isByLevel ? dryTimeMM : dryTimeValueMapping[String(dryTime)];
        return calculateEnergyLabelTD(dryLevel, time, program.programName);
      };
      const stated = Number(ancillaryParameters.energyLabel);
      return stated ? toLevel(stated + of(parameters) - of(mapCommandParameters(definitions))) : of(parameters);
    }
    if (!definitions.temp) return Number(ancillaryParameters.energyLabel) || 0;
    const washing = getEnergyLabelValue(minutes, parameters.temp, definitions.temp, ancillaryParameters);
    return washing && washingType === WashingTypes.WASH_PLUS_DRY ? toLevel(washing - 2) : washing;
  }

  return {
    minutes,
    energy: energy(),
    water: Number(ancillaryParameters.waterEfficiency) || 0,
    loadCapacity: getCycleLoadCapacity({
      applianceType: runsEmpty(program.programName) ? undefined : type,
      parameters,
      ancillaryParameters,
      washingType,
    }),
  };
}
