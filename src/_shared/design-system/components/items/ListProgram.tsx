/*
 * Puts program rows into a `ListItem` and, if there is an information text, a line with an icon
 * above them. Both share one rounded box.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';
import { ListItem } from './ListItem';

interface ListProgramProps {
  /** Program rows. */
  children?: ReactNode;
  /** A text that applies to all rows. */
  infoText?: string;
}

/**
 * The outer box clips its content, so the information line and the inner list, which has a
 * background and corners of its own, stay within the rounded shape. An empty `infoText` leaves out
 * the whole line, icon and padding included.
 */
export function ListProgram({ children, infoText }: ListProgramProps) {
  const { list } = useDesignSystem().componentTkn;
  return (
    <Box
      overflow="hidden"
      borderRadius={list.kuv_comp_listProgram_cornerRadius}
      backgroundColor={list.kuv_comp_listProgram_infoTextBackgroundColor}
    >
      {!!infoText && (
        <Box
          flexDirection="row"
          alignItems="center"
          gap={list.kuv_comp_listProgram_infoTextGap}
          paddingVertical={list.kuv_comp_listProgram_infoTextPaddingVertical}
          paddingHorizontal={list.kuv_comp_listProgram_itemsPadding}
        >
          <IconMonochrome name="icon.cross.info" size="xs" />
          <Typography variant="body_xs_regular" style={{ flexShrink: 1 }}>
            {infoText}
          </Typography>
        </Box>
      )}
      <ListItem>{children}</ListItem>
    </Box>
  );
}

ListProgram.displayName = 'List.Program';
