/*
 * Draws a card that acts as a radio button, with optional content before its title and
 * description. Two facts, selected and disabled, determine the ground, the border, the text colour
 * and the opacity. The card keeps no state, so the parent has to update `selected` after a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Typography } from '@/_shared/design-system/components/Typography';

export interface SelectableModeCardProps {
  title: string;
  description?: string;
  selected: boolean;
  /** If set, the card is disabled, and pressing it shows this text. */
  disabledReason?: string;
  onCardPress: () => void;
  /**
   * Applied last, so it overrides the card's own styles.
   */
  cardStyle?: StyleProp<ViewStyle>;
  textAlign?: 'center';
  /** Rendered before the texts. */
  children?: ReactNode;
  testID?: string;
}

/** A selectable card. The selected one has a filled background. */
export function SelectableModeCard(props: SelectableModeCardProps) {
  const { title, description, selected, disabledReason, onCardPress, cardStyle, textAlign, children, testID } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // An empty reason disables the card too; only undefined leaves it enabled.
  const isDisabled = disabledReason !== undefined;
  // Disabled wins over selected, so a selected card that is disabled loses its accent ground, but
  // is still announced as checked. For a plain card it's undefined, and the border then falls back
  // to the divider colour.
  const ground = isDisabled
    ? colors.kuv_sem_color_state_disabledContainer
    : selected
      ? colors.kuv_sem_color_accent_primary
      : undefined;
  // Only text on the accent ground needs its own colour; otherwise undefined leaves the choice to
  // `Typography`.
  const text = { color: selected && !isDisabled ? colors.kuv_sem_color_onAccent_primary : undefined, textAlign };
  return (
    <ItemFrame
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      isDisabled={isDisabled}
      disabledReason={disabledReason}
      onPress={onCardPress}
      backgroundColor={ground}
      style={[
        styles.card,
        { borderColor: ground ?? colors.kuv_sem_color_stroke_divider_primary },
        isDisabled && styles.faded,
        cardStyle,
      ]}
      testID={testID}
    >
      {children}
      <View style={styles.texts}>
        <Typography {...text} variant="body_md_bold">
          {title}
        </Typography>
        {!!description && (
          <Typography {...text} variant="body_xs_regular">
            {description}
          </Typography>
        )}
      </View>
    </ItemFrame>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1 },
  faded: { opacity: 0.6 },
  texts: { flexGrow: 1, flexShrink: 1 },
});
