/*
 * Holds shared styles, including the centring of banners narrower than their list.
 */
import { StyleSheet } from 'react-native';

export const WineCellarContentStyles = StyleSheet.create({
  menuFont: { fontSize: 24 },
  bannerContainer: { alignSelf: 'center', marginVertical: 12 },
});
