/*
 * Heading of a pinned section in capitals, with an optional counter and an optional link at the
 * end. Large text lets the link wrap below the title.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton, type LinkButtonProps } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';

interface PinHeadingProps {
  title: string;
  /** Shown in edit mode: "2 of 4". */
  counter?: [pinned: number, limit: number];
  link?: LinkButtonProps;
}

export const PinHeading = ({ title, counter, link }: PinHeadingProps) => (
  <Box
    minHeight={36}
    flexDirection="row"
    flexWrap={useIsLargeText() ? 'wrap' : undefined}
    alignItems="center"
    justifyContent="space-between"
    gap={8}
  >
    <Typography variant="heading_md" numberOfLines={1} headingLevel={2}>
      {title.toUpperCase() + (counter ? ` (${counter.join('/')})` : '')}
    </Typography>
    {link && <LinkButton {...link} />}
  </Box>
);
