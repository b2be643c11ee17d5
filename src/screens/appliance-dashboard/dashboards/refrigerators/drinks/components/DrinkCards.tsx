/*
 * Draws the answers of a question as a group of radio cards. It keeps no state: the parent passes
 * the chosen value and hears about presses through onChoose. The look decides on the size, the
 * width and the direction of the content, while the selection decides on the colours.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';
import type { DrinkIcon } from './drinkIcons';

/**
 * The value identifies the card: it is the React key, is compared with the chosen value and is
 * passed to onChoose. It therefore has to be unique within the list.
 */
export interface DrinkCard<Value> {
  value: Value;
  title: string;
  description?: string;
  Icon?: DrinkIcon;
}

export interface DrinkCardsProps<Value> {
  cards: readonly DrinkCard<Value>[];
  /** Rows, or two tiles per line, which only have a background when they are selected. */
  look: 'rows' | 'tiles';
  /**
   * Undefined leaves all cards unselected.
   */
  chosen: Value | undefined;
  /**
   * Also called when the selected card is pressed again, so a press never clears the selection by
   * itself.
   */
  onChoose: (value: Value) => void;
}

/** Cards with a single selection. */
export function DrinkCards<Value extends string | number>({ cards, look, chosen, onChoose }: DrinkCardsProps<Value>) {
  const areTiles = look === 'tiles';
  const size = areTiles ? 48 : 32;
  return (
    <View role="radiogroup" style={styles.cards}>
      {cards.map(({ value, title, description, Icon }) => {
        const isChosen = value === chosen;
        // For the texts. An icon takes this colour only on the selected card and is blue
        // otherwise.
        const color = isChosen ? colors.solidWhite : colors.mineShaft;
        return (
          <View key={value} style={[styles.place, { width: areTiles ? '50%' : '100%' }]}>
            <CardWithIcon
              accessibilityRole="radio"
              selected={isChosen}
              onPress={() => onChoose(value)}
              height={areTiles ? 124 : 64}
              style={[styles.card, areTiles && !isChosen && styles.transparent]}
              contentContainerStyle={areTiles ? styles.tile : styles.row}
            >
              {Icon && <Icon width={size} height={size} fill={isChosen ? color : colors.veniceBlu} />}
              <Typography
                variant={areTiles ? 'body_xs_bold' : isChosen ? 'body_md_bold' : 'body_md_regular'}
                color={color}
                style={areTiles ? styles.capitals : styles.grows}
              >
                {title}
              </Typography>
              {!!description && (
                <Typography variant="body_sm_regular" color={color} textAlign="center">
                  {description}
                </Typography>
              )}
            </CardWithIcon>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The negative margin cancels the padding around the outer cards, so these line up with the page
 * while neighbours stay 4 + 4 = 8 apart. Each card has a border of 1, even if it's transparent;
 * otherwise a tile would change its inner size when it is selected and loses its grey outline.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { padding: 4 },
  card: { flexGrow: 1, borderWidth: 1, borderColor: 'transparent' },
  transparent: { backgroundColor: 'transparent', borderColor: colors.lightGray },
  tile: { gap: 6 },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  capitals: { textAlign: 'center', textTransform: 'uppercase' },
  grows: { flex: 1 },
});
