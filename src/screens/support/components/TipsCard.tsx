/*
 * A white rounded card with the tips icon on the left and a text beside it. The caller supplies
 * the text, and may adjust the card's style and the icon's colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Tips } from '@/generated/icons/signs';

interface TipsCardProps {
  text: string;
  viewStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
}

/**
 * `viewStyle` comes after the card's own style, so it wins where both set the same property.
 */
export const TipsCard = ({ text, viewStyle, iconColor }: TipsCardProps) => (
  <View style={[styles.card, viewStyle]}>
    <Tips color={iconColor} />
    <View style={styles.text}>
      <Typography variant="body_md_regular">{text}</Typography>
    </View>
  </View>
);

/**
 * The text's `flex: 1` gives it the width that the icon leaves, so a long tip wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  text: { flex: 1 },
});
