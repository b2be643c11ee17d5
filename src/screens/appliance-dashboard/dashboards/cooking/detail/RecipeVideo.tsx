import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { useNotification } from '@/notifications/useNotification';
import { Video } from '@/platform/video/Video';
import type { Recipe } from '@/services/model/records/Recipe';
import { PlayBadge } from '../cards/PlayBadge';

interface VideoCardProps {
  image?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A preview card for a video. It doesn't play the video itself. */
const VideoCard = ({ image, onPress, style }: VideoCardProps) => (
  <CardFrame
    height={140}
    borderRadiusKey="kuv_sem_border_radius_lg"
    accessibilityLabel={translate('RECIPE_PAGE.VIDEO.PLAY')}
    onPress={onPress}
    style={style}
  >
    {!!image && <Picture source={contentPicture('recipe', image)} />}
    <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" backgroundColor="rgba(0,0,0,0.3)">
      <PlayBadge />
    </Box>
  </CardFrame>
);

interface VideoCardSectionProps extends VideoCardProps {
  /** Text keys. */
  title: string;
  description: string;
  videoCardStyle?: VideoCardProps['style'];
}

const VideoCardSection = ({ title, description, image, onPress, videoCardStyle, style }: VideoCardSectionProps) => (
  <Box gap={8} style={style}>
    <Box>
      <Typography variant="title_xs" headingLevel={2}>
        {translate(title)}
      </Typography>
      <Typography variant="body_md_regular">{translate(description)}</Typography>
    </Box>
    <VideoCard image={image} onPress={onPress} style={videoCardStyle} />
  </Box>
);

/** A recipe's video. It replaces its preview card when that is pressed. */
export function RecipeVideo({ recipe: { video, image, title } }: { recipe: Recipe }) {
  const [isPlaying, setIsPlaying] = useState(false);
  const { toastMessageV2 } = useNotification();
  if (!video) return null;

  function tellFailure() {
    setIsPlaying(false);
    toastMessageV2('', { text: translate('RECIPE_PAGE.VIDEO.FAILED') });
  }

  return isPlaying ? (
    <CardFrame borderRadiusKey="kuv_sem_border_radius_lg">
      <Video address={video} title={translate(title)} playsAtOnce onFailure={tellFailure} />
    </CardFrame>
  ) : (
    <VideoCardSection
      title="RECIPE_PAGE.VIDEO.TITLE"
      description="RECIPE_PAGE.VIDEO.DESCRIPTION"
      image={image}
      onPress={() => setIsPlaying(true)}
    />
  );
}
