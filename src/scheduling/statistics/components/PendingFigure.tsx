import { Box, type BoxProps } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageStatus, type PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** Where a picture will be. */
const emptyCycle = (color: string = colors.wildSand) => (
  <SkeletonBlock width={40} height={40} borderRadius={100} backgroundColorKey={undefined} backgroundColor={color} />
);

/** Where a line of text will be. */
const renderSkeleton = (layout: BoxProps) => (
  <SkeletonBlock
    height={14}
    borderRadius={6.5}
    backgroundColorKey={undefined}
    backgroundColor={colors.alto}
    {...layout}
  />
);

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
