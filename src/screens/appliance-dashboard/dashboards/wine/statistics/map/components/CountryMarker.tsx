/*
 * Draws a bottle count in a disc. The count is the only prop, so moving the map doesn't render a
 * memoized marker again.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { getMarkerAndTextSize } from '../model/mapPoints';

/** A marker with the number of bottles, which also determines its size. */
export const CountryMarker = memo(({ quantity }: { quantity: number }) => {
  // 1 or 2 bottles give a disc of 25, 3 to 5 one of 35, and more one of 45.
  const { markerSize, textSize } = getMarkerAndTextSize(quantity);
  return (
    <View style={[styles.disc, { width: markerSize, height: markerSize }]}>
      <Text allowFontScaling={false} style={[styles.text, { fontSize: textSize }]}>
        {quantity}
      </Text>
    </View>
  );
});

/**
 * The radius exceeds half of the largest disc, so every size is round.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 45,
    borderColor: colors.solidWhite,
    backgroundColor: colors.veniceBlu,
  },
  text: { fontFamily: families.bold, color: colors.solidWhite },
});
