/*
 * Draws a label in an outlined `Box`, which `Typography` may truncate or highlight in part. It's
 * announced as one image.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

interface TagProps {
  label: string;
  maxLength?: number;
  searchString?: string;
  accessibilityLabel?: string;
}

/** The outlined name of a category. */
export function Tag({ label, maxLength, searchString, accessibilityLabel = label }: TagProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { tag } = componentTkn;
  // The token is a minimum height, so the tag can grow with a larger font or a second line, while
  // `maxWidth` keeps it within its parent.
  return (
    <Box
      alignSelf="flex-start"
      alignItems="center"
      justifyContent="center"
      maxWidth="100%"
      paddingHorizontal={tag.kuv_comp_tag_innerX}
      minHeight={tag.kuv_comp_tag_height}
      borderRadius={tag.kuv_comp_tag_cornerRadius}
      borderWidth={semanticTkn.borders.kuv_sem_border_weight_1}
      borderColor={semanticTkn.colors.kuv_sem_color_stroke_outline_primary}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      <Typography variant="body_xs_bold" maxLength={maxLength} searchString={searchString}>
        {label}
      </Typography>
    </Box>
  );
}

Tag.displayName = 'Tag';
