/*
 * Draws a card with a label above a drawing, in one of three looks: plain, chosen or disabled. The
 * card holds no state of its own. The parent passes in whether it's chosen and reacts to
 * `onPress`, and the drawing comes from a function, so that it can follow the card's colours.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';

interface TasteCardProps {
  label: string;
  isChosen: boolean;
  /** If set, the card is disabled, and pressing it shows this text. */
  disabledReason?: string;
  /** Renders the drawing below the label. `color` is the card's current text colour. */
  renderDrawing: (color: string) => ReactNode;
  onPress: () => void;
}

/**
 * Defined outside the component so that the arrays stay the same between renders.
 */
const chosenColors = [colors.easternBlu, colors.veniceBlu];
const disabledColors = [colors.wildSand];

/** A selectable card, half as wide as its list. */
export function TasteCard({ label, isChosen, disabledReason, renderDrawing, onPress }: TasteCardProps) {
  // An empty reason counts as none, so the card stays enabled.
  const isDisabled = !!disabledReason;
  // The label's colour unless the card is chosen. A chosen card has a white label even if it's
  // disabled.
  const plain = isDisabled ? colors.doveGrey : colors.mineShaft;
  return (
    <View style={styles.cell}>
      <CardView style={styles.card}>
        <CardWithIcon
          selected={isChosen}
          disabled={isDisabled}
          disabledReason={disabledReason}
          selectedGradientColors={chosenColors}
          disabledGradientColors={disabledColors}
          height={104}
          testID={label}
          accessibilityLabel={label}
          onPress={onPress}
          style={styles.card}
          contentContainerStyle={styles.content}
        >
          <Typography
            variant="body_sm_bold"
            textAlign="center"
            numberOfLines={2}
            color={isChosen ? colors.solidWhite : plain}
            style={styles.label}
          >
            {label}
          </Typography>
          <View style={[styles.drawing, isDisabled && styles.pale]}>
            {renderDrawing(isChosen ? colors.pampas : colors.mineShaft)}
          </View>
        </CardWithIcon>
      </CardView>
    </View>
  );
}

/**
 * The cell's padding of 4 puts gaps of 8 between neighbouring cards. TasteOptions offsets it at
 * the outer edges with a margin of -4.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', padding: 4 },
  card: { flexGrow: 1 },
  content: { gap: 8 },
  label: { textTransform: 'uppercase' },
  drawing: { width: '100%', alignItems: 'center' },
  pale: { opacity: 0.3 },
});
