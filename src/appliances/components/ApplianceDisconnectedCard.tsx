/*
 * Draws a bordered warning card with an icon, a title and a description, both translated here from
 * the keys that are passed in. It holds no state, so whoever renders it decides when an appliance
 * counts as disconnected.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { alertFilledIcon as AlertIcon } from '@/generated/icons/refrigerator';

/** Says that an appliance is disconnected. Both texts are keys. */
export const ApplianceDisconnectedCard = ({ title, description }: { title: string; description: string }) => (
  <View role="alert" style={styles.card}>
    <AlertIcon width={40} height={40} fill={colors.orangeRed} />
    <View style={styles.texts}>
      <Typography variant="body_md_bold" numberOfLines={1}>
        {translate(title)}
      </Typography>
      <Typography variant="body_xs_regular" numberOfLines={2}>
        {translate(description)}
      </Typography>
    </View>
  </View>
);

/**
 * The height is fixed, which is why the title is cut after one line and the description after two:
 * longer translations would run out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 62,
    marginHorizontal: 16,
    marginBottom: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.orangeRed,
    backgroundColor: 'rgba(249, 100, 94, 0.1)',
  },
  texts: { flex: 1 },
});
