import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IS_IOS } from '@/platform/platformFlags';
import { hasIPhoneNotch } from '../drawers/hasIPhoneNotch';

const inset = IS_IOS ? (hasIPhoneNotch() ? 40 : 30) : 10;

/** The ground of a header that makes room for the notch itself. */
export const headerContainerStyles = StyleSheet.create({
  container: { margin: 0, paddingTop: inset, paddingBottom: 0, backgroundColor: colors.pampas },
  white: { backgroundColor: colors.solidWhite },
  transparent: { backgroundColor: colors.transparent },
  wrapper: { minHeight: 60 },
});
