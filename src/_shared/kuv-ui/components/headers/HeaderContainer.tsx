import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { headerContainerStyles as styles } from './headerContainerStyles';

interface HeaderContainerProps {
  /** For a header that lies under the status bar, such as a picture. */
  removePadding?: boolean;
  isBackgroundWhite?: boolean;
  backgroundTransparent?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The ground of a header that a page draws itself. */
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
