import type { ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Heading } from './Heading';

interface PageSectionProps {
  title?: string;
  /** The spacing between the blocks. */
  gap?: number;
  /** The background of the blocks, for a grouped list. */
  backgroundColor?: string;
  children?: ReactNode;
}

/** A titled group of blocks on a page. */
export function PageSection({ title, gap = 8, backgroundColor, children }: PageSectionProps) {
  const { list } = useDesignSystem().componentTkn;
  return (
    <Box width="100%" testID={`programDetails-section${title ?? ''}`}>
      {!!title && <Heading title={title} />}
      <Box gap={gap} backgroundColor={backgroundColor} borderRadius={list.kuv_comp_list_cornerRadius}>
        {children}
      </Box>
    </Box>
  );
}

PageSection.displayName = 'PageSection';
PageSection.isPageSectionComponent = true;
