/*
 * Draws one LevelBar per entry and gives all of them the same bounds. A bound's value that isn't
 * passed is the smallest or largest finite value of the data, and missing labels are translated
 * defaults.
 */
import { translate } from '@/app/core/translate';
import type { ChartLevelBarProps } from '../../model/ChartProps';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { LevelBar } from './LevelBar';

/** Bars below each other on the same scale. */
export function ChartLevelBar(props: ChartLevelBarProps) {
  const { chartData = [], levelBarType, min, medium, max } = props;
  const { spacing } = useDesignSystem().semanticTkn;
  // NaN would otherwise spoil the bounds: Math.min(3, NaN) is NaN. Since ?? is used below, a bound
  // of 0 counts as given.
  const values = chartData.map(({ y }) => y).filter(Number.isFinite);
  return (
    <Box gap={spacing.kuv_sem_spacing_xxl}>
      {chartData.map((bar) => (
        <LevelBar
          key={bar.x}
          {...bar}
          type={levelBarType}
          min={{ label: min?.label ?? translate('DS.GENERAL.MIN'), value: min?.value ?? Math.min(...values) }}
          medium={medium && { ...medium, label: medium.label ?? translate('DS.GENERAL.MEDIUM') }}
          max={{ label: max?.label ?? translate('DS.GENERAL.MAX'), value: max?.value ?? Math.max(...values) }}
        />
      ))}
    </Box>
  );
}

ChartLevelBar.displayName = 'ChartLevelBar';
