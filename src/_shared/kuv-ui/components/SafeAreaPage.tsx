import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';

interface SafeAreaPageProps {
  /** Of the inner box. */
  style?: StyleProp<ViewStyle>;
  /** Of the area around it. */
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a page: the warm ground, and content clear of notches and bars. */
export function SafeAreaPage({ style, wrapperStyle, children }: SafeAreaPageProps) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const insets = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low" style={[insets, wrapperStyle]}>
      <View style={[{ flex: 1 }, style]}>{children}</View>
    </Box>
  );
}
