import { numberOf } from '@/app/core/units';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { SET_ASIDE } from '../../engine/model/options/multiTank';
import type { CommandValues } from '../../engine/model/ProgramCommand';
import { firstGiven, isOn } from '../../engine/model/values';

/** In °C: liquid detergent is suggested up to the first temperature, powder from the second upwards. */
const MinimumDetergentTemperature = { LIQUID: 60, POWDER: 40 } as const;

export const FULL_DOSE = 4;

export interface Dose {
  kind: 'LIQUID' | 'POWDER';
  /** Up to `FULL_DOSE`. */
  score: number;
  suitsTemperature: boolean;
}

/** The icon for liquid detergent; undefined where that isn't suitable. */
export const getIconValue = (liquid: number | undefined, temperature: number, suitsAnyway: boolean) =>
  (liquid !== undefined && temperature <= MinimumDetergentTemperature.LIQUID) || suitsAnyway
    ? 'vokra317-powerbutton'
    : undefined;

/** Whether there is a dose to suggest. There is none while the appliance has a tank and doses from it. */
export const isDetergentLiquidOrPowder = (
  hasTank: boolean,
  liquid: number | undefined,
  powder: number | undefined,
  temperature: number,
  liquidSuitsAnyway: boolean,
  powderSuitsAnyway: boolean,
  usesTank: boolean,
) =>
  !(hasTank && usesTank) &&
  ((liquid !== undefined &&
    (liquidSuitsAnyway || (temperature > 0 && temperature <= MinimumDetergentTemperature.LIQUID))) ||
    (powder !== undefined && (powderSuitsAnyway || temperature >= MinimumDetergentTemperature.POWDER)));

const dosesItself = ([key, value]: [string, string | undefined]) =>
  (key === 'autoDetergentStatus' || key === 'detergentPercent' || isAutodoseMultiTankParam(key)) &&
  isOn(value) &&
  value !== SET_ASIDE;

/** How much detergent to put in by hand. A program that names one kind only means it at any temperature. */
export function suggestedDoses({ parameters, ancillaryParameters }: CommandValues): Dose[] {
  const liquid = numberOf(firstGiven(ancillaryParameters.liquidDetergentDose));
  const powder = numberOf(firstGiven(ancillaryParameters.powderDetergentDose));
  const temperature = numberOf(parameters.temp) ?? 0;
  const usesTank = Object.entries(parameters).some(dosesItself);
  // Cold water takes liquid.
  const takesLiquid = powder === undefined || temperature === 0;
  const takesPowder = liquid === undefined;
  if (!isDetergentLiquidOrPowder(usesTank, liquid, powder, temperature, takesLiquid, takesPowder, usesTank)) return [];
  const kinds = [
    ['LIQUID', liquid, !!getIconValue(liquid, temperature, takesLiquid)],
    ['POWDER', powder, takesPowder || temperature >= MinimumDetergentTemperature.POWDER],
  ] as const;
  return kinds.flatMap(([kind, score, suitsTemperature]) =>
    score === undefined ? [] : [{ kind, score, suitsTemperature }],
  );
}

/** The doses that the row lists. Liquid is left out where it doesn't suit the temperature. */
export const listedDoses = (doses: readonly Dose[]) =>
  doses.filter(({ kind, suitsTemperature }) => suitsTemperature || kind === 'POWDER');
