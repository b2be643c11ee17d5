/*
 * Draws a centred placeholder from a picture on a white disc, a bold title and a regular subtitle.
 * It keeps no state and translates both texts itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface Props {
  iconSvg: ReactNode;
  /** Both are text keys. */
  title: string;
  subtitle: string;
  style?: StyleProp<ViewStyle>;
}

export const CustomEmptyStateIconAndText = ({ iconSvg, title, subtitle, style }: Props) => (
  <View style={[styles.block, style]}>
    <View style={styles.disc}>{iconSvg}</View>
    <Typography variant="body_md_bold" textAlign="center">
      {translate(title)}
    </Typography>
    <Typography variant="body_md_regular" textAlign="center">
      {translate(subtitle)}
    </Typography>
  </View>
);

/**
 * The disc is round because its radius of 60 is half its side of 120, so change them together. The
 * block takes 80% of its parent's width, up to 300, a limit it reaches at a parent width of 375.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', alignSelf: 'center', width: '80%', maxWidth: 300, marginTop: 64 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 120,
    marginBottom: 32,
    borderRadius: 60,
    backgroundColor: colors.solidWhite,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.08)',
  },
});
