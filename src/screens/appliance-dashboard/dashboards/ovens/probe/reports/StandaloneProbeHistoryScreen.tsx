/*
 * Lists the finished cookings of the open probe as cards, or an empty state if there are none.
 * Each card is built by reportCard and leads to the matching report.
 */
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useOpenProbeId, useScale } from '../components/useProbe';
import { probeSelectors } from '../state/accessoriesSlice';
import { reportCard } from './reportCard';

export function StandaloneProbeHistoryScreen() {
  const id = useOpenProbeId();
  const scale = useScale(id);
  // Read once here and passed to each card, so their date texts are worked out against the same
  // day.
  const today = useToday();
  // The cards keep the order of the selector. Start times serve as keys, so they must be unique
  // within a probe.
  const reports = useAppSelector((state) => probeSelectors.getReportsOf(state, id));
  return (
    <PageFrame
      title={translate('PROBE.HISTORY.TITLE')}
      status={reports.length === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'NO_DATA',
        title: translate('PROBE.HISTORY.EMPTY_TITLE'),
        description: translate('PROBE.HISTORY.EMPTY'),
      }}
    >
      <Box gap={12}>
        {reports.map((report) => (
          <ProgramCard key={report.startTimeStamp} {...reportCard(report, scale, today)} />
        ))}
      </Box>
    </PageFrame>
  );
}
