/*
 * Puts a small icon beside a text that takes up the rest of the row; `isBold` also raises the text
 * from the small to the medium size.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

export const StartRemark = ({ icon, text, isBold }: { icon: AnyIcon; text: string; isBold?: boolean }) => (
  <Box flexDirection="row" alignItems="center" gap={8}>
    <IconMonochrome name={icon} size="sm" />
    <Box flex={1}>
      <Typography variant={isBold ? 'body_md_bold' : 'body_sm_regular'}>{text}</Typography>
    </Box>
  </Box>
);
