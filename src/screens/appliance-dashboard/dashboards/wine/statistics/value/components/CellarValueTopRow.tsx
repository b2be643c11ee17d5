/*
 * Draws one box for each entry that getRowData builds from the bottle count and the wines added
 * and removed in two successive months. The component does no arithmetic itself: it lays out the
 * icon, text, number and tag that each entry brings.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { useAppSelector } from '@/app/core/hooks';
import { getRowData } from '../../../model/statistics/cellarValue';
import {
  getActiveCellarWinesCount,
  getLastMonthAddedAndRemovedWines,
  getTwoMonthsAgoAddedAndRemovedWines,
} from '../../../state/statisticsSelectors';
import { StatsTag } from '../../components/StatsTag';

/** The total number of bottles, and those that were added and removed within the last month. */
export function CellarValueTopRow() {
  // The order of the arguments matters: last month comes before the month it is compared with. The
  // selector hooks may stand inside the call because they run unconditionally and in the same
  // order on each render.
  const boxes = getRowData(
    useAppSelector(getActiveCellarWinesCount),
    useAppSelector(getLastMonthAddedAndRemovedWines),
    useAppSelector(getTwoMonthsAgoAddedAndRemovedWines),
  );
  // The filter is the React key, so no two entries may share one.
  return (
    <Box flexDirection="row" justifyContent="space-between" gap={8} minHeight={60} testID="bottles-overview">
      {boxes.map(({ filter, text, iconName, value, statsTag }) => (
        <Box key={filter} flexShrink={1}>
          <Box flexDirection="row" alignItems="center" gap={4}>
            <IconSvgChar iconName={iconName as IconName} width={20} color={colors.veniceBlu} />
            <Typography variant="body_sm_bold" numberOfLines={1} style={{ flexShrink: 1 }}>
              {text}
            </Typography>
          </Box>
          <Box flexDirection="row" alignItems="center" gap={4}>
            <Typography variant="title_lg">{value}</Typography>
            <StatsTag tag={statsTag} />
          </Box>
        </Box>
      ))}
    </Box>
  );
}
