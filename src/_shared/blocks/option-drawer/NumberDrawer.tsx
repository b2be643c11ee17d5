import { nearestNumber, numberItems, type NumberRange } from './model/numberRange';
import { NumberWheel } from './NumberWheel';
import { OptionDrawer, type DrawerProps } from './OptionDrawer';

interface NumberDrawerProps extends DrawerProps<number> {
  value: number;
  range: NumberRange;
  unit?: string;
}

/** A number on a wheel. What is confirmed is what the wheel shows, also when the value lay outside its range. */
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
