import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IS_IOS } from '@/platform/platformFlags';
import { hasIPhoneNotch } from '../drawers/hasIPhoneNotch';

interface HeaderContainerProps {
  /** For a header that lies under the status bar, such as a picture. */
  removePadding?: boolean;
  isBackgroundWhite?: boolean;
  backgroundTransparent?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The ground of a header that a page draws itself. It makes room for the notch. */
export function HeaderContainer(props: HeaderContainerProps) {
  const { removePadding, isBackgroundWhite, backgroundTransparent, wrapperStyle, children } = props;
  return (
    <View
      style={[
        styles.container,
        isBackgroundWhite && styles.white,
        backgroundTransparent && styles.transparent,
        removePadding && { paddingTop: 0 },
      ]}
    >
      <View style={[styles.wrapper, wrapperStyle]}>{children}</View>
    </View>
  );
}

const inset = IS_IOS ? (hasIPhoneNotch() ? 40 : 30) : 10;

const styles = StyleSheet.create({
  container: { margin: 0, paddingTop: inset, paddingBottom: 0, backgroundColor: colors.pampas },
  white: { backgroundColor: colors.solidWhite },
  transparent: { backgroundColor: colors.transparent },
  wrapper: { minHeight: 60 },
});
