/*
 * Draws the picture at the top of an encyclopedia page, reaching up behind the status bar.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { IconCircleButton } from '@/_shared/kuv-ui/components/round-buttons/IconCircleButton';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';

/**
 * The height without the safe area. With a top inset of 44 the header is 120 + 44 = 164 high, and
 * the button starts at 44 + 12 = 56, below the status bar.
 */
const HEIGHT = 120;
/**
 * Fades from the darkest shade to full transparency. Both edges use this list, with the angles 180
 * and 0 running it in opposite directions.
 */
const shade = ['rgba(49, 49, 49, 0.6)', 'rgba(49, 49, 49, 0.2)', 'rgba(0, 0, 0, 0)'];

/** A full-width picture with gradients at the top and bottom, and a back button on it. */
export function EncyclopediaHeader({ image }: { image: string | undefined }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: HEIGHT + top }}>
      <Picture source={contentPicture('pet', image)} />
      <View style={[styles.shade, { top: 0 }, gradientFill(shade, 180)]} />
      <View style={[styles.shade, { bottom: 0 }, gradientFill(shade, 0)]} />
      <IconCircleButton
        iconName="arrow-left"
        accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
        onPress={NavigationService.goBack}
        wrapStyle={[styles.back, { top: top + 12 }]}
      />
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through the shades to what is below them. The button comes
 * after them in the JSX, so it's drawn on top.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', start: 0, end: 0, height: 48, pointerEvents: 'none' },
  back: { position: 'absolute', start: 16 },
});
