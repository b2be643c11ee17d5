import { celsiusOf, localDegrees, localUnit } from '@/app/core/localDegrees';
import type { NumberRange } from './model/numberRange';
import { NumberDrawer } from './NumberDrawer';
import type { DrawerProps } from './OptionDrawer';

interface TemperatureDrawerProps extends Omit<DrawerProps<number>, 'problemOf'> {
  /** In °C, like `range` and the confirmed value. */
  value: number;
  range: NumberRange;
}

/** A drawer for a temperature, in the unit that the phone is set to. */
export const TemperatureDrawer = ({ value, range, onConfirm, ...drawer }: TemperatureDrawerProps) => (
  <NumberDrawer
    {...drawer}
    value={localDegrees(value)}
    range={{
      ...range,
      min: localDegrees(range.min),
      max: localDegrees(range.max),
      values: range.values?.map((celsius) => localDegrees(celsius)),
    }}
    unit={localUnit()}
    onConfirm={(degrees) => onConfirm(celsiusOf(degrees))}
  />
);
