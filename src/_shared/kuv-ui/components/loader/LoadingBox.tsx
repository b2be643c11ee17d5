import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { LogoMark } from '@/generated/icons/logo';

/** The sign of the app inside a turning ring. */
export const LoadingBox = () => (
  <View style={styles.box}>
    <Spinner size={96} color={colors.veniceBlu} />
    <View style={styles.mark}>
      <LogoMark width={35} height={40} />
    </View>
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
  mark: { position: 'absolute' },
});
