/*
 * Draws a picture above a label in a card that is announced as a radio button. The selection is up
 * to the parent: `selected` goes on to the card and also turns the label white.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';

interface CardWithSvgProps {
  svg: ReactNode;
  label: string;
  selected: boolean;
  onPress: () => void;
}

/** A small card in a row with a single selection. */
export const CardWithSvg = ({ svg, label, ...card }: CardWithSvgProps) => (
  <CardWithIcon {...card} accessibilityRole="radio" style={styles.card} contentContainerStyle={styles.content}>
    {svg}
    <Typography variant="body_md_bold" textAlign="center" color={card.selected ? colors.solidWhite : colors.blackGrey}>
      {label}
    </Typography>
  </CardWithIcon>
);

/**
 * With `flex: 1`, the cards of a row share its width equally.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderWidth: 1, borderColor: colors.grayLight },
  content: { gap: 8, paddingVertical: 16 },
});
