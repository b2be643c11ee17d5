/*
 * Offers a weight as two wheels inside an OptionDrawer, while the value stays a single number of
 * grams. The tried value is split into parts for the wheels, and a turned wheel joins them into
 * grams again. A total of zero is reported as a problem.
 */
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { gramsOf, weightParts } from '../model/weight';

/**
 * In grams. Also replaces a value of 0, so the drawer doesn't start with a problem.
 */
const FIRST_SHOWN = 1000;

/**
 * The part is the key into the result of weightParts as well as the unit beside the wheel.
 */
const wheels = [
  { part: 'kg', title: 'PET.EDIT_PET.KILOGRAMS', data: numberItems({ min: 0, max: 100, step: 1 }) },
  { part: 'hg', title: 'PET.EDIT_PET.HECTOGRAMS', data: numberItems({ min: 0, max: 10, step: 1 }) },
] as const;

/** Sets a weight in grams by two wheels, for kilograms and tenths. */
export const WeightDrawer = ({ value, ...drawer }: DrawerProps<number> & { value: number | undefined }) => (
  <OptionDrawer
    {...drawer}
    value={value || FIRST_SHOWN}
    problemOf={(grams) => (grams === 0 ? translate('PET.EDIT_PET.NO_WEIGHT') : undefined)}
  >
    {(tried = FIRST_SHOWN, onChange) => {
      // The other part is kept when one wheel turns: 9100 g is 9 kg and 1 hg, and turning the
      // kilograms to 10 gives 10100 g.
      const parts = weightParts(tried);
      return (
        <Box flexDirection="row">
          {wheels.map(({ part, title, data }) => (
            <NumberWheel
              key={part}
              data={data}
              value={parts[part]}
              unit={part}
              onChange={(turned) => onChange(gramsOf({ ...parts, [part]: turned }))}
              accessibilityLabel={translate(title)}
              style={{ flex: 1 }}
            />
          ))}
        </Box>
      );
    }}
  </OptionDrawer>
);
