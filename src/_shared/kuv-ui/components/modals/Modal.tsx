/*
 * Draws a padded card with an optional title and subtitle above its content, and gives the title
 * to the surrounding dialog as its name. The name travels through DialogFrameContext, so the card
 * needs no reference to the dialog. Outside a provider the context's default functions ignore it.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes, spacing } from '@/_shared/design-system/model/legacyTheme';
import { CardView } from '../tiles/CardView';
import { TypedText } from '../visuals/TypedText';
import { useDialogName } from './DialogFrame';

interface ModalProps extends ViewProps {
  title?: string;
  subtitle?: string;
}

/** The card of an older dialog. */
export function Modal({ title, subtitle, style, children, ...card }: ModalProps) {
  // An empty or absent title leaves the dialog's name alone; a given one is withdrawn on unmount.
  useDialogName(title);
  return (
    <CardView {...card} style={[styles.card, style]}>
      {!!title && (
        <TypedText type="SUBTITLE" accessibilityRole="header" style={styles.title}>
          {title}
        </TypedText>
      )}
      {!!subtitle && <TypedText style={styles.subtitle}>{subtitle}</TypedText>}
      {children}
    </CardView>
  );
}

/**
 * The subtitle sets its own colour after spreading this, so the order there matters.
 */
const text = { fontSize: sizes.littleMedium, lineHeight: 20, color: colors.mineShaft };

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, padding: spacing.l },
  title: { ...text, fontFamily: families.bold },
  subtitle: { ...text, marginTop: 12, fontFamily: families.regular, color: colors.doveGrey },
});
