import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** The box around a food's icon. Without an icon it's only a spacer. */
export const FoodPicture = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.box, !!children && styles.filled]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  filled: { backgroundColor: colors.jaggedIce },
});
