import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { iconStateVariants } from '@/_shared/design-system/model/iconStyles';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { Portrait } from '@/media/appliances/model/Drawing';
import type { WorkingState } from '../model/mapPhaseToCardStatus';

interface ApplianceActivityStatusFactoryProps extends Portrait {
  workingState: WorkingState;
  /** What it does isn't known at this moment, so nothing moves. */
  isStill?: boolean;
}

/** An appliance on a tile in the colour of its state. It moves while the appliance is active. */
export function ApplianceActivityStatusFactory({
  workingState,
  isStill,
  ...portrait
}: ApplianceActivityStatusFactoryProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { backgroundColor, borderRadius } = iconStateVariants(semanticTkn, componentTkn)[workingState];
  return (
    <Box padding={4} borderRadius={borderRadius} backgroundColor={backgroundColor}>
      <ApplianceDrawing {...portrait} size={56} isStill={isStill || workingState !== 'active'} />
    </Box>
  );
}

ApplianceActivityStatusFactory.isIconStateComponent = true;
