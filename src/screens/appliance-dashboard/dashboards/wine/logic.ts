/*
 * Bundles the wine dashboard's slice with its epics in the shape of `Logic`. The six lists of
 * epics are spread into one flat array, so a new list takes effect here only once it's added.
 */
import type { Logic } from '@/app/core/Subsystem';
import { bottleEpics } from './epics/bottleEpics';
import { fileEpics } from './epics/fileEpics';
import { historyEpics } from './epics/historyEpics';
import { referenceEpics } from './epics/referenceEpics';
import { tasteEpics } from './epics/tasteEpics';
import { wineListEpics } from './epics/wineListEpics';
import { wineCellarSlice } from './state/wineCellarSlice';

export const logic: Logic = {
  slices: [wineCellarSlice],
  epics: [...wineListEpics, ...bottleEpics, ...historyEpics, ...referenceEpics, ...tasteEpics, ...fileEpics],
};
