/*
 * Steps a number up or down and reports each step to the parent. For both keys, `stepQuantity`
 * works out in advance what a press would lead to, and that result decides the key's colours, icon
 * and spoken label as well as the press itself. The number lives in this component's state, so the
 * parent learns of changes only through `callbackFunction`.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { AnalyticsConstants } from '@/app/frame/analytics/model/vocabulary';
import { DELETE_ITEM, stepQuantity, type QuantityRules } from './model/stepQuantity';

interface QuantityStepperProps extends QuantityRules {
  /** Only the initial value: the component then holds the value in its own state. */
  initialValue: number;
  /**
   * Gets the new value or `DELETE_ITEM`, and which key was pressed. At the end of a `valuesList`
   * it's called too, with the unchanged value.
   */
  callbackFunction?: (value: number | typeof DELETE_ITEM, direction: string) => void;
  /** Lower, and as wide as its container. */
  isCompact?: boolean;
}

/**
 * `by` is the step passed to `stepQuantity`, and `direction` is what the callback receives.
 */
const keys = {
  minus: { by: -1, icon: 'icon.commmon.minus', label: 'GLOBALS.GENERAL.LESS', direction: AnalyticsConstants.MINUS },
  plus: { by: 1, icon: 'icon.commmon.plus', label: 'GLOBALS.GENERAL.MORE', direction: AnalyticsConstants.PLUS },
} as const;

/** Minus, a number, plus: portions of a recipe, pieces on a shopping list. */
export function QuantityStepper({ initialValue, callbackFunction, isCompact, ...rules }: QuantityStepperProps) {
  const [value, setValue] = useState(initialValue);

  // Called while rendering, so both keys are worked out anew from the current `value`.
  function key(name: keyof typeof keys) {
    const { by, icon, label, direction } = keys[name];
    // With neither a list nor a callback, both keys do nothing. Otherwise, for a value of 1 and a
    // `minValue` of 1, minus gives 0, which is too low: `DELETE_ITEM` on a shopping list, else
    // undefined. With the list 2, 4, 6 and a value of 6, plus gives 6 again.
    const next = rules.valuesList || callbackFunction ? stepQuantity(value, by, rules) : undefined;
    const deletes = next === DELETE_ITEM;
    // Only a real change of the number gives the key its active colour. In the list example, plus
    // at 6 is drawn as inactive.
    const steps = !deletes && next !== undefined && next !== value;
    const quietColor = deletes ? colors.red : colors.fordGray;

    // A removal leaves the number as it is and is only reported: taking the item away is up to the
    // parent.
    function press() {
      if (next === undefined) return;
      if (next !== DELETE_ITEM) setValue(next);
      callbackFunction?.(next, direction);
    }

    return (
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor={steps ? colors.veniceBlu : colors.lightGrey}
        accessibilityLabel={translate(deletes ? 'GLOBALS.GENERAL.REMOVE' : label)}
        onPress={press}
        testID={`quantity-${name}`}
      >
        <IconMonochrome name={deletes ? 'icon.cross.delete' : icon} color={steps ? colors.solidWhite : quietColor} />
      </Box>
    );
  }

  return (
    <RepeatedTaps>
      <Box
        flexDirection="row"
        width={isCompact ? '100%' : 176}
        height={isCompact ? 40 : 44}
        borderRadius={10}
        overflow="hidden"
        backgroundColor={colors.notSnowWhiteGray}
      >
        {key('minus')}
        <SpokenChange
          text={String(value)}
          style={{ flex: 2, alignItems: 'center', justifyContent: 'center' }}
          testID="quantity"
        >
          <Typography variant="title_xs">{String(value)}</Typography>
        </SpokenChange>
        {key('plus')}
      </Box>
    </RepeatedTaps>
  );
}
