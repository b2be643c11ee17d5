import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { QrCodeSign } from '@/generated/icons/enrollment';

/** What the label on an appliance looks like. */
export const TypeLabel = () => (
  <Box
    flexDirection="row"
    alignSelf="center"
    alignItems="center"
    gap={16}
    padding={16}
    borderRadius={12}
    backgroundColorKey="kuv_sem_color_surface_containerLow"
  >
    <QrCodeSign width={64} height={64} />
    <Box gap={2}>
      <Typography variant="body_sm_regular">{translate('ENROLLMENT_COMMON.SERIAL.LABEL')}</Typography>
      <Typography variant="body_md_bold">3100 0000 0000 0000</Typography>
    </Box>
  </Box>
);
