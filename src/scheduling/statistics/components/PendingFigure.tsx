import { Box } from '@/_shared/design-system/components/Box';
import { PageStatus, type PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { Panel } from './Panel';
import { emptyCycle, renderSkeleton } from './skeletons';

const skeleton = (
  <Box flexDirection="row" alignItems="center" gap={12} overflow="hidden">
    {emptyCycle()}
    <Box gap={8}>
      {renderSkeleton({ width: 194 })}
      {renderSkeleton({ width: 194 })}
      {renderSkeleton({ width: 244 })}
    </Box>
  </Box>
);

/** Stands in for one figure of a page until its own request is answered. */
export const PendingFigure = ({ status, retry }: { status: PageStatusName; retry: () => void }) => (
  <Panel>
    <PageStatus status={status} onRetry={retry} skeleton={skeleton} />
  </Panel>
);
