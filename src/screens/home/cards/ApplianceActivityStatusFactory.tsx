/*
 * Draws an appliance's picture on a tile. The working state picks the tile's colour and corner
 * radius, and the other properties are passed on to the drawing.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { iconStateVariants } from '@/_shared/design-system/model/iconStyles';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { Portrait } from '@/media/appliances/model/Drawing';
import type { WorkingState } from './model/mapPhaseToCardStatus';

/** The appliance's picture on a tile in the colour of its state, animated while the appliance is active. */
export function ApplianceActivityStatusFactory({
  workingState,
  ...portrait
}: Portrait & { workingState: WorkingState }) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { backgroundColor, borderRadius } = iconStateVariants(semanticTkn, componentTkn)[workingState];
  // Old data shouldn't look live: even an appliance in the state `active` is then drawn still, and
  // the tile fades to 0.6.
  const isStale = useIsStale();
  return (
    <Box padding={4} borderRadius={borderRadius} backgroundColor={backgroundColor} opacity={isStale ? 0.6 : 1}>
      <ApplianceDrawing {...portrait} size={56} isStill={isStale || workingState !== 'active'} />
    </Box>
  );
}

// Set on the function itself, so it can be read without rendering the component.
ApplianceActivityStatusFactory.isIconStateComponent = true;
