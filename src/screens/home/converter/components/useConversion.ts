/*
 * Keeps the converter's input in one state object and derives the rest on each render, so that
 * results and lists can't fall behind it.
 */
import { useState } from 'react';
import { numberOf } from '@/app/core/units';
import type { Ingredient } from '../model/ingredients';
import { getListUnits, type KitchenUnit } from '../model/kitchenUnits';
import { convertQuantity } from '../model/unitConverter';

interface Conversion {
  ingredient?: Ingredient;
  from?: KitchenUnit;
  to?: KitchenUnit;
  /** As it's typed. */
  value: string;
}

const blank: Conversion = { value: '' };

export function useConversion() {
  const [conversion, setConversion] = useState(blank);
  const { ingredient, from, to, value } = conversion;
  // Accepts a decimal comma: "1,5" is read as "1.5".
  const typed = numberOf(value.replace(',', '.'));
  // A negative number counts as unreadable; zero is a valid amount.
  const amount = typed !== undefined && typed >= 0 ? typed : undefined;
  const isComplete = from && to && amount !== undefined;
  // The ingredient narrows the target units only once a source unit is chosen.
  return {
    ...conversion,
    unitLists: getListUnits(from && ingredient),
    isUnreadable: value.trim() !== '' && amount === undefined,
    result: isComplete ? convertQuantity(from.abbr, to.abbr, amount, ingredient) : undefined,
    canReset: !!(ingredient ?? from ?? to) || value !== '',
    // Builds on the latest state; a field passed as undefined is cleared.
    change: (changes: Partial<Conversion>) => setConversion((known) => ({ ...known, ...changes })),
    reset: () => setConversion(blank),
  };
}
