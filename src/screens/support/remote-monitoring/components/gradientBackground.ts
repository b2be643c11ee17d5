/*
 * Defines the gradient behind the page and the layout of its column, with the gradient kept both
 * as properties and as a style.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';

export const gradient = [colors.veniceBlu, colors.lightGrey] as const;

/** From the top, and over within the upper 30 %. */
export const linearGradientProps = { colors: gradient, locations: [0, 0.3], angle: 180 } as const;

const { locations, angle } = linearGradientProps;
/**
 * Turns the locations into percentages, here 0% and 30%. A colour without a location would land at
 * 100%.
 */
const stops = gradient.map((color, index) => `${color} ${(locations[index] ?? 1) * 100}%`);

export const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(stops, angle) },
  picture: { height: 160, borderRadius: 16, overflow: 'hidden' },
  column: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16, gap: 16 },
});
