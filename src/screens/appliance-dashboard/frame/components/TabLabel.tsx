/*
 * Draws a tab's label on one line, in the colour and weight that the caller picks.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { TabNavigatorItem } from '../model/TabNavigatorItem';

/** The bar's height is fixed, and its labels stand side by side. */
const LIMITS = { maxScaleFactor: 1 };

export function TabLabel({ item, color, isBold }: { item: TabNavigatorItem; color: string; isBold: boolean }) {
  // Translated before any change to upper case, as that applies to the shown text and would turn
  // the key into another one.
  const text = translate(item.label);
  return (
    <Typography
      variant={isBold ? 'body_xs_bold' : 'body_xs_regular'}
      color={color}
      numberOfLines={1}
      fontLimits={LIMITS}
    >
      {item.labelToUpperCase ? text.toLocaleUpperCase() : text}
    </Typography>
  );
}
