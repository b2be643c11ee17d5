/*
 * Shows the state of one request inside a card, by handing `PageStatus` the status, the retry and
 * a skeleton to draw.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { PageStatus, type PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { emptyCycle, renderSkeleton } from './skeletons';

/**
 * Built once when the module loads and shared by the placeholders, which is possible because it
 * depends on no props.
 */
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

/** A placeholder for one figure until its own request is answered. */
export const PendingFigure = ({ status, retry }: { status: PageStatusName; retry: () => void }) => (
  <Panel>
    <PageStatus status={status} onRetry={retry} skeleton={skeleton} />
  </Panel>
);
