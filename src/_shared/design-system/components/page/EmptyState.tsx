/*
 * Stacks an illustration, a title, a description and a button in a centred column, leaving out
 * whichever isn't given. The variant selects the background and the size of the illustration.
 */
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Typography } from '../Typography';

export interface EmptyStateProps {
  /** A block inside a page, or the whole page. */
  variant?: 'section' | 'page';
  illustrationName?: IllustrationName;
  /**
   * An empty string counts as missing, here and for `description`.
   */
  title?: string;
  description?: string;
  button?: ButtonRecord;
}

/** Shown by a page or a section without content. */
export function EmptyState({ variant = 'section', illustrationName, title, description, button }: EmptyStateProps) {
  const { emptyState } = useDesignSystem().componentTkn;
  // Used above and below the whole block, but at the sides only of the text and the button, so the
  // illustration isn't indented.
  const padding = emptyState.kuv_comp_emptyState_padding;
  const isSection = variant === 'section';
  return (
    <Box
      width="100%"
      alignItems="center"
      paddingVertical={padding}
      gap={emptyState.kuv_comp_emptyState_gap}
      borderRadius={emptyState.kuv_comp_emptyState_cornerRadius}
      backgroundColor={isSection ? emptyState.kuv_comp_emptyState_sectionBackgroundColor : 'transparent'}
    >
      {illustrationName && <Illustration name={illustrationName} size={isSection ? 'md' : 'lg'} />}
      <Box paddingHorizontal={padding} gap={4}>
        {!!title && (
          <Typography variant="title_xs" textAlign="center" headingLevel={2}>
            {title}
          </Typography>
        )}
        {!!description && (
          <Typography variant="body_md_regular" textAlign="center">
            {description}
          </Typography>
        )}
      </Box>
      {button && (
        <Box maxWidth="100%" paddingHorizontal={padding}>
          <ActionButton {...button} />
        </Box>
      )}
    </Box>
  );
}

EmptyState.displayName = 'EmptyState';
// A flag on the function itself, so it can be read from an element's `type` without rendering it.
EmptyState.isDashboardBlockComponent = true;
