import { translate } from '@/app/core/translate';
import { numberOf, temperatureText, withUnit } from '@/app/core/units';
import type { Drink, DrinkOptions } from '@/services/model/records/drinkOptions';
import { isTemperature } from '../../model/getTempSel';
import type { ZoneValues } from '../../model/RefrigeratorStatus';
import { SmartDrinkRoute } from './SmartDrinkRoute';

export const TECHNOLOGY_STEP = 'CoolingTechnologySelection';

const { SmartDrinkTimers: _, ...setup } = SmartDrinkRoute;
export type DrinkStep = keyof typeof setup | typeof TECHNOLOGY_STEP;

/** Without an appliance, the person also has to choose the cooling technology. */
export const stepsOf = (isWidget: boolean): readonly DrinkStep[] =>
  isWidget ? [TECHNOLOGY_STEP, ...Object.values(setup)] : Object.values(setup);

export const firstStepOf = (isWidget: boolean) => (isWidget ? TECHNOLOGY_STEP : setup.SmartDrinkType);

/** In the order of the questions. */
export const DRINK_FIELDS = ['type', 'container', 'capacity', 'temperature'] as const;

const matching = ({ drinks }: DrinkOptions, answers: Partial<Drink>, fields: readonly (keyof Drink)[]) =>
  drinks.filter((drink) => fields.every((field) => drink[field] === answers[field]));

/** The options that remain after the previous answers: for example, there is no wine in cans. */
export function choicesOf<Field extends keyof Drink>(options: DrinkOptions, answers: Partial<Drink>, field: Field) {
  const before = DRINK_FIELDS.slice(0, DRINK_FIELDS.indexOf(field));
  return [...new Set(matching(options, answers, before).map((drink) => drink[field]))];
}

export const suggestionOf = (options: DrinkOptions, answers: Partial<Drink>) =>
  matching(options, answers, DRINK_FIELDS).at(0);

const USUAL_FREEZER = -18;

/** The zone for drinks is the coldest one. If a refrigerator reports nothing, it's assumed to have a freezer. */
export function coldestOf(values: ZoneValues) {
  const set = Object.entries(values).flatMap(([name, value]) => (isTemperature(name) ? (numberOf(value) ?? []) : []));
  return set.length > 0 ? Math.min(...set) : USUAL_FREEZER;
}

export const drinkTexts: Record<keyof Drink, (value: string | number) => string> = {
  type: (type) => translate(`REF.SMART_DRINK_ASSISTANT.TYPES.${type}`),
  container: (container) => translate(`REF.SMART_DRINK_ASSISTANT.CONTAINERS.${container}`),
  capacity: (ml) => (Number(ml) < 1000 ? withUnit(ml, 'ml') : withUnit(Number(ml) / 1000, 'l')),
  temperature: (celsius) => temperatureText(celsius),
};

export const drinkName = ({ type, capacity }: Drink) => `${drinkTexts.type(type)}, ${drinkTexts.capacity(capacity)}`;
