import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** The label at the end of a pressable card that says what a press does. */
export const CardAction = ({ label }: { label: string }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap={4}>
    <Typography variant="body_sm_bold" color={colors.veniceBlu} style={{ textTransform: 'uppercase' }}>
      {label}
    </Typography>
    <IconMonochrome name="icon.common.arrow-forward" color={colors.veniceBlu} />
  </Box>
);
