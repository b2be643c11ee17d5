/*
 * Swaps the options of a dose row for the levels that the appliance names, and leaves other rows
 * as they are.
 */
import { useAppSelector } from '@/app/core/hooks';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { getDoseOptions } from '@/appliances/state/autodoseOptions';
import { valuesOf } from '../../engine/model/definitions';
import { withValue, type ParameterView } from '../../engine/model/options/ParameterView';
import { isDoseKey } from '../model/itemLabels';

/** Gives a row the names that the appliance's series uses for the levels of a dose. */
export function useNamedDose() {
  const doseOptions = useAppSelector(getDoseOptions);
  return (row: ParameterView): ParameterView => {
    const { key, value, dictionaryParameter } = row;
    const isTank = isAutodoseMultiTankParam(key);
    if (!isTank && !isDoseKey(key)) return row;
    const offered = valuesOf(dictionaryParameter);
    // Levels that the program doesn't offer are dropped, since choosing one would set a value
    // outside its dictionary. With fewer than two left there is nothing to choose between, so the
    // row keeps its own options.
    const levels = doseOptions(key, offered, value, isTank).filter((level) => offered.includes(level.value));
    return levels.length > 1 ? withValue({ ...row, options: levels }, value ?? '') : row;
  };
}
