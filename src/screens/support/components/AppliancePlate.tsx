/*
 * Shows a still drawing of an appliance beside its label, with the model and serial number below
 * as far as they are known. It reads everything from the `appliance` prop and keeps no state. The
 * two facts are built as translated lines first, and the missing ones drop out during rendering.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';

/** Which appliance it's about, with what the assistance asks for first. */
export function AppliancePlate({ appliance }: { appliance: Appliance }) {
  const { kuv_sem_color_onSurface_secondary: quiet } = useDesignSystem().semanticTkn.colors;
  const { applianceTypeName, modelName, serialNumber } = appliance;
  // A missing name or number leaves undefined or an empty string here. The `!!fact` below turns
  // that into false, since React Native doesn't accept a bare string outside a text. The
  // translated line also serves as the React key.
  const facts = [
    modelName && translate('SUPPORT.MODEL', { modelName }),
    serialNumber && translate('SUPPORT.SERIAL_NUMBER', { serialNumber }),
  ];
  return (
    <Box flexDirection="row" alignItems="center" gap={16}>
      <ApplianceDrawing type={applianceTypeName} state="idle" size={88} isStill />
      <Box flex={1} gap={2}>
        <Typography variant="title_sm">{getApplianceLabel(appliance)}</Typography>
        {facts.map(
          (fact) =>
            !!fact && (
              <Typography key={fact} variant="body_sm_regular" color={quiet}>
                {fact}
              </Typography>
            ),
        )}
      </Box>
    </Box>
  );
}
