/*
 * Shows an icon with a short text, which becomes a link if there is a press handler. Loading comes
 * first: a grey bar then replaces both forms, so nothing can be pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface Props {
  icon: ReactNode;
  text: string;
  isLoading?: boolean;
  onPress?: () => void;
}

/**
 * Only the absence of the handler makes the text plain; callers pass undefined to turn the link
 * off.
 */
export function RefrigeratorHeaderItem({ icon, text, isLoading = false, onPress }: Props) {
  return (
    <View style={styles.item} aria-busy={isLoading}>
      {icon}
      {isLoading ? (
        <View style={styles.skeleton} />
      ) : onPress ? (
        <View style={styles.link}>
          <LinkButton label={text} numberOfLines={2} isOnColor onPress={onPress} />
        </View>
      ) : (
        <Typography variant="body_sm_regular" color={colors.mineShaft} style={styles.text}>
          {text}
        </Typography>
      )}
    </View>
  );
}

/**
 * The text fills the row and wraps in it, while the link keeps its own width and only shrinks.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flex: 1 },
  link: { flexShrink: 1 },
  skeleton: { width: '80%', height: 6, borderRadius: 3, backgroundColor: colors.silver },
});
