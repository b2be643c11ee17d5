/*
 * Shows a video's picture under a shade with a play button, which hands the link to `openAddress`.
 * The box cuts off what passes its rounded corners. Without an `imageUrl` the picture's source is
 * left to `contentPicture`.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { contentPicture } from '@/media/pictures/model/contentPicture';

/** A video that plays outside the app. */
export const VideoThumbnail = ({ videoLink, imageUrl }: { videoLink: string; imageUrl?: string }) => (
  <Box height={170} overflow="hidden" borderRadiusKey="kuv_sem_border_radius_lg">
    <Picture source={contentPicture('hint', imageUrl)} />
    <Box style={styles.shade} backgroundColorKey="kuv_sem_color_elevation_scrim">
      <Box>
        <Button.Icon
          variant="secondary"
          iconMonochromeName={GlyphMap.play}
          accessibilityLabel={translate('HINTS.PLAY_VIDEO')}
          onPress={() => void openAddress(videoLink)}
        />
      </Box>
    </Box>
  </Box>
);

/**
 * Fills the box, so it lies over the picture, and centres the button. It must come after the
 * picture to be drawn on top.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
