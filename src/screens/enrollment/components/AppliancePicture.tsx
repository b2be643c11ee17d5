/*
 * Draws the appliance whose type is in the enrollment state, so pages needn't pass the type on and
 * the drawing follows when the state changes; only the size is theirs.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useAppSelector } from '@/app/core/hooks';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** The appliance that is being added. */
export function AppliancePicture({ size = 200 }: { size?: number }) {
  const type = useAppSelector(enrollmentSelectors.getApplianceTypeName);
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center">
      <ApplianceDrawing type={type} size={size} isStill />
    </Box>
  );
}
