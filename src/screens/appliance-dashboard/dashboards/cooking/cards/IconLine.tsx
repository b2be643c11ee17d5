import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** A short fact with its icon. */
export const IconLine = ({ icon, text, isSmall }: { icon: AnyIcon; text: string; isSmall?: boolean }) => (
  <Box flexDirection="row" alignItems="center" gap={8} flexShrink={1}>
    <IconMonochrome name={icon} size="sm" />
    <Box flexShrink={1}>
      <Typography variant={isSmall ? 'body_sm_regular' : 'body_md_regular'} numberOfLines={2}>
        {text}
      </Typography>
    </Box>
  </Box>
);
