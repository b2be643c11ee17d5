import { liquidOf, type Liquid } from '@/appliances/model/autodoseTanks';
import type { ParameterView } from './ParameterView';

/** The value of a tank that doesn't dose, as its liquid is incompatible with that of another tank. */
export const SET_ASIDE = '7';

export const firstNumberIn = (text: string) => Number(/\d+/.exec(text)?.[0] ?? 0);

/** The status parameter that tells what is in the tank. */
export const getBoxLiquid = (key: string) => `liquidTypeBox${firstNumberIn(key)}`;

/** The fields that make a tank's parameter a visible row. */
export function renderAutodoseParamsByLiquidType(liquidType: string) {
  const { letter, label } = liquidOf(liquidType);
  return {
    cluster: 'autodose',
    isVisible: true,
    label,
    icon: letter === 'S' ? 'icon.wash.softener' : 'icon.wash.special-detergent',
    additionalInfo: { liquidType: letter },
  } satisfies Partial<ParameterView>;
}

export interface TankChoice {
  key: string;
  value: string;
  type?: string;
  /** Higher means changed later. */
  lastChanged: number;
}

/** One detergent to a wash, with softener if wanted. Stain remover is too hard on delicates. */
const combinations: readonly (readonly Liquid[])[] = [
  ['D', 'B', 'S'],
  ['W', 'S'],
];

function goTogether(tanks: readonly TankChoice[]) {
  const letters = tanks.map(({ type }) => liquidOf(type).letter);
  const isEachOnce = new Set(letters).size === letters.length;
  return isEachOnce && combinations.some((allowed) => letters.every((letter) => allowed.includes(letter)));
}

/** The tank that was changed last wins; incompatible ones get the value `SET_ASIDE`. */
export function enforceCompatibility(tanks: TankChoice[]): TankChoice[] {
  const active = tanks
    .filter(({ value, type }) => type && value !== '0' && value !== SET_ASIDE)
    .sort((a, b) => b.lastChanged - a.lastChanged);
  if (active.length <= 1) return tanks;
  const accepted: TankChoice[] = [];
  for (const tank of active) if (goTogether([...accepted, tank])) accepted.push(tank);
  return tanks.map((tank) => (accepted.includes(tank) ? tank : { ...tank, value: SET_ASIDE }));
}
