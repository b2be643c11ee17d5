/*
 * Draws a question as a button that shows or hides the answer beneath it, with the open state held
 * by the parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';

interface HowToItemProps {
  title: string;
  text: string;
  /**
   * Drives the answer, the chevron and the expanded state for screen readers together. A closed
   * answer isn't rendered at all, so it can't be reached by them either.
   */
  isOpen: boolean;
  onPress: () => void;
}

/** A question, with its answer while it's open. */
export const HowToItem = ({ title, text, isOpen, onPress }: HowToItemProps) => (
  <Box>
    <Box
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityState={{ expanded: isOpen }}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
    >
      <Box flex={1}>
        <Typography variant="body_md_bold">{title}</Typography>
      </Box>
      <IconMonochrome name={isOpen ? 'icon.common.chevron-up' : 'icon.common.chevron-down'} size="sm" />
    </Box>
    {isOpen && (
      <Box paddingHorizontal={16} paddingBottom={16}>
        <Typography variant="body_md_regular">{text}</Typography>
      </Box>
    )}
  </Box>
);
