/*
 * Lays out one pressable row: picture, name with the number of bottles beneath, the change and an
 * arrow. It doesn't know what kind of statistic it belongs to, so the caller supplies the picture,
 * the name ready for display and the handler for the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { StatsTag, type StatsTagProps } from './StatsTag';

interface VWCListItemProps extends Pick<StatsTagProps, 'tag'> {
  /** A flag or an icon. */
  picture: ReactNode;
  name: string;
  bottles: number;
  onPress: () => void;
  testID: string;
}

/** A row of a statistic, which opens the list of its wines. */
export const VWCListItem = ({ picture, name, bottles, tag, onPress, testID }: VWCListItemProps) => {
  // Built once for both the visible line and the label read by screen readers, so the two can't
  // differ.
  const count = translate('WC.GENERAL.BOTTLES', { count: bottles });
  return (
    <CustomPressable accessibilityLabel={`${name}, ${count}`} onPress={onPress} style={styles.row} testID={testID}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <Typography variant="body_md_bold">{name}</Typography>
        <Typography variant="body_sm_regular" color={colors.doveGrey}>
          {count}
        </Typography>
      </View>
      <StatsTag tag={tag} />
      <IconMonochrome name="icon.common.chevron-right" size="sm" />
    </CustomPressable>
  );
};

/**
 * The fixed width of the picture's column keeps the names of neighbouring rows aligned, whether a
 * flag or a narrower icon stands there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 16 },
  picture: { alignItems: 'center', width: 28 },
  texts: { flex: 1 },
});
