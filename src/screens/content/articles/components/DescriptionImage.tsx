/*
 * Shows a picture with its credits, and turns it into a video player on a press if a video link is
 * given. The playback state decides what is drawn: the player while it is on, otherwise the
 * picture. If the player reports a failure, the picture comes back with a message where the
 * caption was. Without a link the picture is plain and can't be pressed.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { Video } from '@/platform/video/Video';
import { cmsImageAddress } from '@/services/model/records/cmsImage';
import type { ImageCredit } from '../model/Article';
import { PlayMark } from './PlayMark';

interface DescriptionImageProps {
  imgUrl?: string;
  descriptionImageCredits?: ImageCredit;
  /** A press on the picture plays it. */
  descriptionImageVideoLink?: string;
  /**
   * Applied after the component's own styles, so it can override the height. It reaches the
   * picture only, not the player.
   */
  style?: StyleProp<ViewStyle>;
  /** A dark band under the credits. */
  withBottomShadow?: boolean;
}

export const DESCRIPTION_IMAGE_HEIGHT = 200;

/** A picture of an article, with what is said of it, or the video that it stands for. */
export function DescriptionImage(props: DescriptionImageProps) {
  const { imgUrl, descriptionImageCredits: credit, descriptionImageVideoLink: video, style, withBottomShadow } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // A press leads from off to on, and a failure from on to failed. The picture can be pressed
  // again after a failure, which mounts a new player and so tries once more.
  const [playback, setPlayback] = useState<'off' | 'on' | 'failed'>('off');
  const playLabel = translate('BLOG.PLAY_VIDEO');

  // The player is mounted only after a press, which is why it may start at once. The link is
  // checked as well, so the picture returns if the link goes away.
  if (video && playback === 'on') {
    return (
      <View style={styles.frame}>
        <Video
          address={video}
          title={credit?.caption ?? playLabel}
          playsAtOnce
          onFailure={() => setPlayback('failed')}
        />
      </View>
    );
  }
  const hasFailed = playback === 'failed';
  // The failure message replaces the caption, but the origin of the picture stays beside it.
  const caption = hasFailed ? translate('BLOG.VIDEO_FAILED') : credit?.caption;
  // A failure is shown on the dark band even if the caller didn't ask for one. Band and text
  // colour hang on this one flag, so that light text doesn't end up without its dark ground.
  const isShaded = withBottomShadow || hasFailed;
  const color = isShaded ? colors.kuv_sem_color_onAccent_primary : undefined;
  // An empty or missing imgUrl goes to contentPicture as it is, without passing through
  // cmsImageAddress.
  const picture = (
    <View style={[styles.frame, styles.picture, style]}>
      <Picture source={contentPicture('article', imgUrl && cmsImageAddress(imgUrl))} />
      {!!video && <PlayMark />}
      {!!(caption || credit?.origin) && (
        <View style={[styles.credits, isShaded && { backgroundColor: colors.kuv_sem_color_elevation_scrim }]}>
          <Typography variant="body_sm_bold" color={color}>
            {caption}
          </Typography>
          <Typography variant="body_sm_regular" color={color}>
            {credit?.origin}
          </Typography>
        </View>
      )}
    </View>
  );
  if (!video) return picture;
  return (
    <CustomPressable accessibilityLabel={playLabel} onPress={() => setPlayback('on')}>
      {picture}
    </CustomPressable>
  );
}

/**
 * The frame has to hide its overflow, or the corners of the picture and the player would cover the
 * rounding.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 16, overflow: 'hidden' },
  picture: { width: '100%', height: DESCRIPTION_IMAGE_HEIGHT },
  credits: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
});
