/*
 * Puts a translated title and description above a `VideoCard`, and passes the image and the press
 * on to it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { VideoCard, type VideoCardProps } from './VideoCard';

interface VideoCardSectionProps extends VideoCardProps {
  /** Text keys. */
  title: string;
  description: string;
  /**
   * `style` applies to the whole section here, unlike in `VideoCard`, so the card inside needs a
   * separate property for its own.
   */
  videoCardStyle?: VideoCardProps['style'];
}

export const VideoCardSection = ({
  title,
  description,
  image,
  onPress,
  videoCardStyle,
  style,
}: VideoCardSectionProps) => (
  <Box gap={8} style={style}>
    <Box>
      <SectionTitle variant="title_xs">{translate(title)}</SectionTitle>
      <Typography variant="body_md_regular">{translate(description)}</Typography>
    </Box>
    <VideoCard image={image} onPress={onPress} style={videoCardStyle} />
  </Box>
);
