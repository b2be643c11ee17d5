/*
 * Draws a row of a title and a button for the action. The title's text takes the remaining width
 * even when it is empty, so the button stays at the end of the row; without both, nothing is
 * rendered.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { Box } from '../Box';
import { IconButton } from '../button/IconButton';
import { Typography } from '../Typography';

interface TabTitleProps {
  title?: string;
  action?: { iconMonochromeName: AnyIcon; accessibilityLabel: string; onPress: () => void };
}

/** Replaces the page's header when the page is a tab. */
export function TabTitle({ title, action }: TabTitleProps) {
  if (!title && !action) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Typography variant="title_md" headingLevel={2} style={{ flex: 1 }}>
        {title}
      </Typography>
      {action && <IconButton {...action} />}
    </Box>
  );
}
