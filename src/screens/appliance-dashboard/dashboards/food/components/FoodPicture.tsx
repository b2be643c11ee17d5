import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyTheme';

/** The box in which a food's icon stands. An empty one only keeps its place. */
export const FoodPicture = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.box, !!children && styles.filled]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  filled: { backgroundColor: colors.jaggedIce },
});
