import { StyleSheet, Text, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { LogoMark } from '@/generated/icons/logo';

const LoadingAnimation = lazyPart(
  'LoadingAnimation',
  async () => (await import('../animation/LoadingAnimation')).LoadingAnimation,
  LogoMark,
);

/** The sign of the app, with something going on around it, and perhaps a word on what that is. */
export const LoadingBox = ({ title }: { title?: string }) => (
  <View style={styles.box}>
    <LoadingAnimation />
    {!!title && <Text style={styles.title}>{title}</Text>}
  </View>
);

const styles = StyleSheet.create({
  box: {
    minWidth: 158,
    maxWidth: 280,
    minHeight: 158,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.solidWhite,
  },
  title: {
    fontFamily: 'Lato-Bold',
    fontSize: 16,
    lineHeight: 24,
    color: colors.mineShaft,
    textAlign: 'center',
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
});
