/*
 * Lays out a statistics page: the period switch on top, and below it either the children or a
 * `PageStatus`. The switch stands outside that choice, so a person can leave a period that is
 * loading, empty or failed. The props are divided among the switch, the status and the surrounding
 * `PageFrame`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { translate } from '@/app/core/translate';
import { PeriodSwitch, type PeriodSwitchProps } from './PeriodSwitch';

type StatisticsPageProps = PeriodSwitchProps & Omit<PageFrameProps, 'skeleton' | 'isScrollable'>;

const skeleton = (
  <Box gap={16}>
    <SkeletonBlock height={300} borderRadiusKey="kuv_sem_border_radius_lg" />
    <SkeletonBlock height={80} borderRadiusKey="kuv_sem_border_radius_lg" />
  </Box>
);

/** A page for statistics. The period can be changed in every state: `status` only replaces the children. */
export function StatisticsPage(props: StatisticsPageProps) {
  // `status` and what belongs to it are held back from `page`, since the frame would otherwise
  // receive them too.
  const { periods, hasEarlier, noEarlierReason, unitLabels, status, onRetry, emptyState, children, ...page } = props;
  // An `emptyState` from the caller replaces this one as a whole; the two aren't merged.
  const nothing = emptyState ?? { illustrationName: 'SEARCH', description: translate('BLOCKS.STATISTICS.NOTHING') };
  return (
    <PageFrame {...page}>
      <Box flexGrow={1} gap={16}>
        <PeriodSwitch
          periods={periods}
          hasEarlier={hasEarlier}
          noEarlierReason={noEarlierReason}
          unitLabels={unitLabels}
        />
        {status ? (
          <PageStatus isWholePage status={status} onRetry={onRetry} emptyState={nothing} skeleton={skeleton} />
        ) : (
          children
        )}
      </Box>
    </PageFrame>
  );
}
