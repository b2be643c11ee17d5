/*
 * Draws a `Box` of a fixed size from the tokens as a circle and puts either a `Picture` or a
 * letter in it. `type` alone decides which, so a `source` is ignored without `type="image"`. With
 * `onPress` the `Box` makes it a button.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { Picture, type PictureSource } from '../layout/Picture';
import { Typography } from '../Typography';

interface AvatarProps {
  type?: 'monogram' | 'image';
  size?: 'sm' | 'md' | 'lg' | 'xl';
  /** Of a monogram. */
  letter?: string;
  source?: PictureSource;
  backgroundColorKey?: SemanticColorKey;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** A person or thing as a disc, with a letter or a picture. */
export function Avatar({
  type = 'monogram',
  size = 'md',
  letter,
  source,
  backgroundColorKey = 'kuv_sem_color_widgets_4Light',
  onPress,
  accessibilityLabel,
  testID,
}: AvatarProps) {
  // The letter is sized by the disc: a side of 40 would give a font size of 18 and a line height
  // of 24. Passed in `style`, these don't grow with the system's font, so the letter keeps
  // fitting.
  const side = useDesignSystem().componentTkn.avatar[`kuv_comp_avatar_${size}`];
  return (
    <Box
      width={side}
      height={side}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      borderRadius={side / 2}
      backgroundColorKey={backgroundColorKey}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {type === 'image' ? (
        <Picture source={source} />
      ) : (
        <Typography variant="title_lg" style={{ fontSize: side * 0.45, lineHeight: side * 0.6 }}>
          {letter}
        </Typography>
      )}
    </Box>
  );
}

Avatar.displayName = 'Avatar';
