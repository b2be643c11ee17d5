/*
 * Draws a list of choices as pressable cards, each with a radio or checkbox mark. It keeps no
 * selection itself: the chosen values come in through the props, and a press only hands the card's
 * value to the caller, who passes the new selection back. The role decides the marks and what
 * screen readers are told, the layout how wide the cards are and where text and mark stand.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import type { Choice } from './model/Choice';

export interface ChoiceCardsProps<Value> {
  choices: readonly Choice<Value>[];
  /** Rows, or tiles in two columns with the pictures above the text. */
  layout?: 'list' | 'tiles';
  /** For screen readers: what is being chosen. */
  accessibilityLabel?: string;
}

interface Props<Value> extends ChoiceCardsProps<Value> {
  role: keyof typeof marks;
  /**
   * A list for both roles: `OneChoice` passes its single value, which may be undefined. Values are
   * compared with `includes`, so objects match only if they are the same object.
   */
  chosen: readonly (Value | undefined)[];
  /**
   * Also called for a card that is chosen already. `SeveralChoices` then takes the value out,
   * `OneChoice` reports it again.
   */
  onPress: (value: Value) => void;
}

/**
 * The keys are also the type of `role`, and `as const` keeps the icon names literal.
 */
const marks = {
  radio: { on: 'icon.common.icon-radio-filled', off: 'icon.common.icon-radio-blank' },
  checkbox: { on: 'icon.common.icon-checkbox-filled', off: 'icon.common.icon-checkbox-blank' },
} as const;

/** The cards of `OneChoice` and `SeveralChoices`. */
export function ChoiceCards<Value>({ choices, layout, accessibilityLabel, role, chosen, onPress }: Props<Value>) {
  const { colors } = useDesignSystem().semanticTkn;
  const areTiles = layout === 'tiles';
  // The key is the value as a string, so two choices mustn't read the same, as 1 and '1' would.
  return (
    <View role={role === 'radio' ? 'radiogroup' : 'group'} accessibilityLabel={accessibilityLabel} style={styles.cards}>
      {choices.map(({ value, label, description, icon, picture, disabledReason }) => {
        const isChosen = chosen.includes(value);
        const color = isChosen ? colors.kuv_sem_color_accent_primary : colors.kuv_sem_color_onSurface_secondary;
        // A picture takes precedence over an icon. The mark of a tile lies in its top corner, so a
        // tile with neither keeps 24 free at the end of its text, while in a row the text simply
        // takes the space that is left.
        return (
          <View key={String(value)} style={[styles.place, { width: areTiles ? '50%' : '100%' }]}>
            <ItemFrame
              accessibilityRole={role}
              accessibilityState={{ checked: isChosen }}
              isDisabled={!!disabledReason}
              disabledReason={disabledReason}
              onPress={() => onPress(value)}
              backgroundColor={isChosen ? colors.kuv_sem_color_indicator_tertiary : undefined}
              style={[
                styles.card,
                areTiles && styles.tile,
                { borderColor: isChosen ? color : colors.kuv_sem_color_stroke_divider_primary },
              ]}
            >
              {picture ?? (icon && <IconMonochrome name={icon} size={areTiles ? 'md' : 'sm'} color={color} />)}
              <View style={areTiles ? (picture || icon ? styles.underPicture : styles.besideMark) : styles.inRow}>
                <ItemCore title={label} description={description} isDisabled={!!disabledReason} isOnTint={isChosen} />
              </View>
              <View style={areTiles && styles.corner}>
                <IconMonochrome name={marks[role][isChosen ? 'on' : 'off']} color={color} />
              </View>
            </ItemFrame>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The padding of 4 around each card makes gaps of 8 between neighbours, and the negative margin
 * takes the outer 4 back, so the cards line up with what surrounds them.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { padding: 4 },
  card: { flexGrow: 1, borderWidth: 1 },
  tile: { flexDirection: 'column', alignItems: 'flex-start' },
  inRow: { flex: 1 },
  underPicture: { width: '100%' },
  besideMark: { width: '100%', paddingEnd: 24 },
  corner: { position: 'absolute', top: 12, end: 12 },
});
