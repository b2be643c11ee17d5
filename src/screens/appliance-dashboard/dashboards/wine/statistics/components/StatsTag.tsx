/*
 * Turns a change into a badge with an arrow, a sign and a colour, all chosen by isNegative. The
 * difference itself is worked out beforehand by getTagValues; here it is rounded, formatted and
 * hidden if it would read as zero.
 */
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import type { getTagValues } from '../../model/statistics/typeStats';

export interface StatsTagProps {
  /** The difference to a month ago; undefined until it's known. */
  tag: ReturnType<typeof getTagValues> | undefined;
  decimals?: number;
  unit?: string;
}

/** A badge with a figure's change. Hidden if there is none. */
export function StatsTag({ tag, decimals = 0, unit = '' }: StatsTagProps) {
  // The change is judged after rounding, so that no badge reads +0: 0.4 without decimals becomes
  // '0' and is hidden, while 0.4 with one decimal stays. NaN is hidden too.
  if (!tag || !Number(tag.value.toFixed(decimals))) return null;
  const { isNegative, value } = tag;
  // The sign comes from isNegative alone, so value has to be the size of the change without a
  // sign.
  const change = `${isNegative ? '−' : '+'}${fixedText(value, decimals)}${unit}`;
  return (
    <View
      accessible
      accessibilityLabel={translate('WC.VIRTUAL_WINE_STATS.SINCE_LAST_MONTH', { change })}
      style={[styles.pill, isNegative && styles.down]}
    >
      <IconMonochrome
        name={isNegative ? 'icon.common.arrow-down' : 'icon.common.arrow-up'}
        size="xs"
        color={colors.solidWhite}
      />
      <Typography variant="body_xs_bold" color={colors.solidWhite}>
        {change}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: colors.green,
  },
  down: { backgroundColor: colors.orangeRed },
});
