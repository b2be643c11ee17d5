import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** A text below the time picker that explains the effect of the selection. */
export const AlertLine = ({ text }: { text: string }) => (
  <Box flexDirection="row" alignItems="center" gap={8} minHeight={40}>
    <IconMonochrome name="icon.cross.info" color={colors.orangeYellow} />
    <Box flex={1}>
      <Typography variant="body_sm_regular">{text}</Typography>
    </Box>
  </Box>
);
