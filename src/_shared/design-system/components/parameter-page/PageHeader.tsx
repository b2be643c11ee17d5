/*
 * Shows a title of one line and a description that is cut to a number of lines or shown whole.
 * With showInfo the reader decides through the link, whose state is kept here; otherwise the props
 * alone decide.
 */
import { useState } from 'react';
import { Box } from '../Box';
import { MoreLink } from '../button/MoreLink';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

export interface PageHeaderProps {
  title?: string;
  description?: string;
  /** Collapses the description, with a link to expand it. */
  showInfo?: boolean;
  /** Shows the whole description instead of one line. */
  isPageDescription?: boolean;
}

const FOLDED_LINES = 3;

/** Title and description at the head of a page. */
export function PageHeader({ title, description, showInfo = false, isPageDescription = false }: PageHeaderProps) {
  const { programDetails } = useDesignSystem().componentTkn;
  const [isUnfolded, setIsUnfolded] = useState(false);
  const foldedLines = showInfo ? FOLDED_LINES : 1;
  // showInfo takes precedence: isPageDescription then has no effect, and the description starts
  // folded to three lines. Without showInfo it is either whole or a single line, and there is no
  // link to change that.
  const isWhole = showInfo ? isUnfolded : isPageDescription;
  return (
    <Box gap={programDetails.kuv_comp_pageHeader_showMoreGap}>
      <Box gap={programDetails.kuv_comp_pageHeader_titleGap}>
        {!!title && (
          <Typography variant="title_md" numberOfLines={1} headingLevel={1}>
            {title}
          </Typography>
        )}
        {!!description && (
          <Typography variant="body_sm_regular" numberOfLines={isWhole ? undefined : foldedLines}>
            {description}
          </Typography>
        )}
      </Box>
      {showInfo && (
        <Box flexDirection="row" justifyContent="flex-end">
          <MoreLink isUnfolded={isUnfolded} onChange={setIsUnfolded} />
        </Box>
      )}
    </Box>
  );
}

PageHeader.displayName = 'PageHeader';
