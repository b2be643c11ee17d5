/*
 * Draws a play sign on a dark round ground, centred over the picture it is placed in.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { GlyphMap } from '@/generated/icons/glyphs';

/** Lies in the middle of a picture that stands for a video. */
export const PlayMark = () => (
  <View style={styles.middle}>
    <Box padding={14} borderRadius={32} backgroundColorKey="kuv_sem_color_elevation_scrim">
      <IconMonochrome name={GlyphMap.play} colorKey="kuv_sem_color_onAccent_primary" />
    </Box>
  </View>
);

/**
 * It covers the whole parent but lets touches through, so that a press reaches the card or picture
 * beneath.
 */
const styles = StyleSheet.create({
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
