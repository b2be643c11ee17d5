/*
 * Puts a title and an optional link at opposite ends of a row.
 */
import { Box } from '../Box';
import { LinkButton, type LinkButtonProps } from '../button/LinkButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useIsLargeText } from '../useIsLargeText';

interface HeadingProps {
  title?: string;
  /** Stands at the right end. */
  link?: LinkButtonProps;
  /** The stronger form, without indentation. */
  bold?: boolean;
}

/** The title of a group of blocks. */
export function Heading({ title, link, bold = false }: HeadingProps) {
  const { spacing } = useDesignSystem().semanticTkn;
  // With large text the link may wrap below the title. Otherwise both share one line: the title
  // shrinks and is cut, so a long one doesn't push the link out.
  return (
    <Box
      flexDirection="row"
      flexWrap={useIsLargeText() ? 'wrap' : undefined}
      alignItems="center"
      justifyContent="space-between"
      gap={spacing.kuv_sem_spacing_sm}
      paddingBottom={bold ? spacing.kuv_sem_spacing_xxs : spacing.kuv_sem_spacing_sm}
    >
      <Box flexShrink={1} paddingLeft={bold ? spacing.kuv_sem_spacing_none : spacing.kuv_sem_spacing_lg}>
        <Typography variant={bold ? 'title_sm' : 'heading_md'} numberOfLines={1} headingLevel={2}>
          {title}
        </Typography>
      </Box>
      {link && <LinkButton {...link} numberOfLines={1} />}
    </Box>
  );
}

Heading.displayName = 'Heading';
// This flag and the next are set on the function, so they can be read without rendering a heading.
Heading.isHeadingComponent = true;
Heading.isDashboardBlockComponent = true;
