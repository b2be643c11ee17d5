/*
 * Completes a partial record to a full ParameterView. Defaults come first, the given fields
 * replace them, and a few fields are set last whatever the source says. Only a source marked as
 * not registered goes on to the check for tanks, which can fill in further fields.
 */
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { firstNumberIn, renderAutodoseParamsByLiquidType } from './multiTank';
import type { ParameterView } from './ParameterView';

export const NOT_REGISTERED = 'not-registered';

const nowhere = { cluster: NOT_REGISTERED, isVisible: false, order: 1 } as const;

interface TankContext {
  liquidTypeValue?: string;
  /** The number in this text is the number of tanks. */
  drawerType?: string;
}

/** Fills in defaults for the missing fields. A tank's record is made visible if the appliance has that tank. */
export function parameterRecord(
  key: string,
  source: Partial<ParameterView> = {},
  tank: TankContext = {},
): ParameterView {
  const { applianceTypes = { WM: nowhere, DW: nowhere, WD: nowhere, TD: nowhere }, value = '', ...given } = source;
  // The order decides: fields above `given` are defaults, and those below it can't be overridden.
  // An empty `dictionaryParameter` becomes null.
  const record: ParameterView = {
    key,
    originalKey: null,
    model: 'basic',
    originalValue: '',
    label: key,
    description: '',
    icon: 'icon.cross.filter',
    unitOfMeasure: '',
    options: [],
    optionLabelSelected: null,
    hasModalOnPressOption: false,
    isChangeValueForFavourite: false,
    selectedDependency: null,
    ...nowhere,
    ...given,
    value,
    dictionaryParameter: Object.keys(given.dictionaryParameter ?? {}).length > 0 ? given.dictionaryParameter! : null,
    applianceType: null,
    badge: [],
  };
  // Looks at the source and not at the record, so a source without a cluster returns here too,
  // with the default cluster.
  if (source.cluster !== NOT_REGISTERED) return { ...record, applianceTypes };

  const { liquidTypeValue = '2', drawerType } = tank;
  // With a 2 in `drawerType`, a key with a 3 isn't fitted. Without a `drawerType` every number
  // passes.
  const isFitted = !drawerType || firstNumberIn(record.key) <= firstNumberIn(drawerType);
  return isAutodoseMultiTankParam(record.key) && isFitted
    ? { ...record, ...renderAutodoseParamsByLiquidType(liquidTypeValue) }
    : record;
}

/** The same under its key. */
export const buildParameter = (key: string, source?: Partial<ParameterView>, tank?: TankContext) => ({
  [key]: parameterRecord(key, source, tank),
});
