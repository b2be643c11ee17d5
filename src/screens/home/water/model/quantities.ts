/*
 * Converts quantities between units and holds the limits for a day's total. Calculations are done
 * in millilitres, and `inUnit` and `waterText` convert for display.
 */
import { withUnit } from '@/app/core/units';
import { WaterTrackingUnit } from '../../model/hubEnums';

const { LITER, CENTILITRE, MILLILITER } = WaterTrackingUnit;

/** Millilitres, like every quantity that is stored or sent. */
export const MOST_OF_A_DAY = 5000;
export const USUAL_GOAL = 2000;

export type Sign = '+' | '-' | '';

const millilitresIn: Record<string, number | undefined> = { [LITER]: 1000, [CENTILITRE]: 10, [MILLILITER]: 1 };

export const initialButtons = [LITER, CENTILITRE, MILLILITER].map((id) => ({ id, text: id, isSelected: false }));

/**
 * An unknown unit returns the value unchanged. Dividing or multiplying by a whole ratio avoids
 * inexact factors such as 0.1: 255 ml are 255 / 10 = 25.5 cl.
 */
export function getNumberConverted(source: string, target: string, value: number): number {
  const [from, to] = [millilitresIn[source], millilitresIn[target]];
  if (!from || !to) return value;
  return from > to ? value * (from / to) : value / (to / from);
}

export const inUnit = (millilitres: number, unit: WaterTrackingUnit) =>
  getNumberConverted(MILLILITER, unit, millilitres);

export const waterText = (millilitres: number, unit: WaterTrackingUnit) => withUnit(inUnit(millilitres, unit), unit, 3);

/**
 * A negative candidate passes, as `getNewWaterQuantity` raises it to 0: taking 500 from 300
 * empties the day.
 */
export const newValueIsValid = (current: number, candidate: number) => current >= 0 && candidate <= MOST_OF_A_DAY;

/** Returns 0 for an invalid total. Check `newValueIsValid` first: sending that 0 would erase the day's total. */
export function getNewWaterQuantity(current: number, quantity: number, sign: Sign): number {
  const candidate = { '+': current + quantity, '-': Math.max(0, current - quantity), '': 0 }[sign];
  return newValueIsValid(current, candidate) ? candidate : 0;
}

/**
 * Not capped: 2500 of 2000 is 125. A goal of 0 or undefined gives 0 instead of a division by zero.
 */
export const getPercentageValue = (goal: number | undefined, consumed: number) =>
  goal ? Math.round((consumed / goal) * 100) || 0 : 0;
