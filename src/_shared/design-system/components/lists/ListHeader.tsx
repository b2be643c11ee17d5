/*
 * Shows a label as a level 2 heading on a coloured, padded box, in one of two text sizes. The
 * capitals come from the text style, so the string itself stays as it was given.
 */
import { memo } from 'react';
import { theme, type KitColor } from '../../model/kitTheme';
import { KitBox } from '../layout/KitBox';
import { Typography } from '../Typography';

interface ListHeaderProps {
  label?: string;
  colorScheme?: KitColor;
  backgroundColor?: KitColor;
  smaller?: boolean;
}

/** The label above a list, in capitals. */
export const ListHeader = memo(function ListHeader(props: ListHeaderProps) {
  const { label, colorScheme = 'black-100', backgroundColor = 'white-200', smaller = false } = props;
  // Without a label, or with an empty one, not even the padded background is drawn.
  if (!label) return null;
  return (
    <KitBox paddingLeft="12px" backgroundColor={backgroundColor}>
      <Typography
        variant={smaller ? 'body_xs_regular' : 'body_sm_regular'}
        color={theme.colors[colorScheme]}
        headingLevel={2}
        style={{ textTransform: 'uppercase' }}
      >
        {label}
      </Typography>
    </KitBox>
  );
});

ListHeader.displayName = 'ListHeader';
