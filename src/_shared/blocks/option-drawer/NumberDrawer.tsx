import { nearestNumber, numberItems, type NumberRange } from './model/numberRange';
import { NumberWheel } from './NumberWheel';
import { OptionDrawer, type DrawerProps } from './OptionDrawer';

interface NumberDrawerProps extends DrawerProps<number> {
  value: number;
  range: NumberRange;
  unit?: string;
}

/** A drawer with a wheel of numbers. A value outside the range is replaced by the number that the wheel shows. */
export function NumberDrawer({ value, range, unit, ...drawer }: NumberDrawerProps) {
  return (
    <OptionDrawer {...drawer} value={nearestNumber(range, value)}>
      {(tried, onChange) => (
        <NumberWheel
          data={numberItems(range)}
          value={tried}
          unit={unit}
          onChange={onChange}
          accessibilityLabel={drawer.title}
        />
      )}
    </OptionDrawer>
  );
}
