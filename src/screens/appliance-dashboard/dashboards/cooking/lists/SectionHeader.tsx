/*
 * Lays out one row: an optional icon, a heading that takes up the free width, and an optional link
 * beside it. Callers pass the title and the count separately, and `withCount` turns the two into
 * the heading's text, so a header without a count goes the same way as one with it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton, type LinkButtonProps } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { BesideText } from '@/_shared/design-system/components/items/BesideText';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { withCount } from './model/withCount';

interface SectionHeaderProps {
  icon?: AnyIcon;
  title: string;
  count?: number;
  /**
   * The id is set on the box around the button, and is also passed on to LinkButton with the other
   * props.
   */
  link?: LinkButtonProps & { testID?: string };
}

/** A section's title, number of recipes, and link to the full list. */
export const SectionHeader = ({ icon, title, count, link }: SectionHeaderProps) => (
  <Box flexDirection="row" alignItems="center" gap={8} minHeight={32}>
    {icon && <IconMonochrome name={icon} />}
    <BesideText
      style={{ flex: 1 }}
      text={
        <Typography variant="title_xs" headingLevel={2} numberOfLines={2}>
          {withCount(title, count)}
        </Typography>
      }
    >
      {link && (
        <Box testID={link.testID}>
          <LinkButton {...link} />
        </Box>
      )}
    </BesideText>
  </Box>
);
