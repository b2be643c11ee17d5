import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The badges of a row. They wrap when there isn't enough space. */
export const ItemBadges = ({ badges }: { badges?: readonly ReactNode[] }) =>
  badges?.length ? <View style={styles.badges}>{Children.toArray(badges)}</View> : null;

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
