import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';

interface SafeAreaPageProps {
  /** Of the inner box. */
  style?: StyleProp<ViewStyle>;
  /** Of the area around it. */
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a page: the warm ground, and content clear of notches and bars. */
export function SafeAreaPage({ style, wrapperStyle, children }: SafeAreaPageProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const { top, right, bottom, left } = useSafeAreaInsets();
  const insets = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <View style={[styles.flexible, { backgroundColor: colors.kuv_sem_color_surface_low }, insets, wrapperStyle]}>
      <View style={[styles.flexible, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ flexible: { flex: 1 } });
