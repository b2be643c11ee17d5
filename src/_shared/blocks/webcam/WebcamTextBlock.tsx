import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** A picture's caption, with enough contrast on any picture. */
export function WebcamTextBlock({ lastShotTitle, isBold = false }: { lastShotTitle: string; isBold?: boolean }) {
  return (
    <View style={styles.box}>
      <Typography variant={isBold ? 'body_sm_bold' : 'body_sm_regular'} color={colors.mineShaft} textAlign="center">
        {lastShotTitle}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: 192,
    minHeight: 37,
    borderRadius: 12,
    opacity: 0.8,
    backgroundColor: colors.solidWhite,
  },
});
