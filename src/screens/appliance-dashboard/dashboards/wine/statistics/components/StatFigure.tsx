/*
 * Lays out a title above a large value, with optional children and the change beside it. While
 * loading, a placeholder line takes the place of the whole row, so the children and the badge
 * disappear together with the value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { StatsTag, type StatsTagProps } from './StatsTag';

/**
 * Everything from StatsTagProps is optional: decimals and unit are collected in 'change' and
 * passed on, so StatsTag's own defaults apply if they are left out.
 */
interface StatFigureProps extends Partial<StatsTagProps> {
  title: string;
  value: string | number;
  isLoading?: boolean;
  /** Rendered beside the figure. */
  children?: ReactNode;
}

/** A large figure under its small title, with its change. */
export const StatFigure = ({ title, value, isLoading, children, tag, ...change }: StatFigureProps) => (
  <View style={styles.block}>
    <Typography variant="body_xs_regular" color={colors.doveGrey} numberOfLines={1}>
      {title}
    </Typography>
    {isLoading ? (
      <SkeletonLine width={72} height={32} />
    ) : (
      <View style={styles.row}>
        <Typography variant="title_lg">{value}</Typography>
        {children}
        <StatsTag tag={tag} {...change} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { flexShrink: 1, minHeight: 52 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
