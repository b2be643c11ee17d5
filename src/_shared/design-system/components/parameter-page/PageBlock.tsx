import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

interface PageBlockProps extends BoxProps {
  /** Shown below the content, above the description. */
  label?: string;
  description?: string;
  /** The spacing between the children. */
  gapContent?: number;
  backgroundColorContent?: string;
}

/** A block of a page with a caption. All other props apply to the whole block. */
export function PageBlock(props: PageBlockProps) {
  const { label, description, gapContent, backgroundColorContent = 'transparent', children, ...block } = props;
  const { spacing } = useDesignSystem().semanticTkn;
  return (
    <Box width="100%" gap={spacing.kuv_sem_spacing_lg} {...block}>
      <Box borderRadiusKey="kuv_sem_border_radius_md" gap={gapContent} backgroundColor={backgroundColorContent}>
        {children}
      </Box>
      {(!!label || !!description) && (
        <Box>
          {!!label && <Typography variant="body_sm_bold">{label}</Typography>}
          {!!description && <Typography variant="body_sm_regular">{description}</Typography>}
        </Box>
      )}
    </Box>
  );
}

PageBlock.displayName = 'PageBlock';
PageBlock.isPageBlockComponent = true;
