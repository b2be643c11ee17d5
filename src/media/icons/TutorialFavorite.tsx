import { StyleSheet, View } from 'react-native';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { TutorialHeart } from '@/generated/icons/tutorials';
import type { IconProps } from './model/IconData';

/** A heart on a round tile. The props only apply to the heart. */
export const TutorialFavorite = (props: IconProps) => (
  <View style={styles.tile}>
    <TutorialHeart {...props} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    ...shadows.medium,
  },
});
