import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { LogoMark } from '@/generated/icons/logo';

const LoadingAnimation = lazyPart(
  'LoadingAnimation',
  async () => (await import('../animation/LoadingAnimation')).LoadingAnimation,
  LogoMark,
);

/** The sign of the app, with something going on around it. */
export const LoadingBox = () => (
  <View style={styles.box}>
    <LoadingAnimation />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 158,
    height: 158,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.solidWhite,
  },
});
