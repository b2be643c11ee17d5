/*
 * Draws a category as a tile with its name above its icon, announced as a radio button. The caller
 * holds the selection and gets the whole category back on a press.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';
import type { FoodLocatorCategory } from '@/services/model/records/foodRecords';
import { getCategoryFoodList } from '../components/getCategoryFoodList';
import { shownName } from '../model/shownName';

interface FoodCategoryItemProps {
  item: FoodLocatorCategory;
  isSelected: boolean;
  onPress: (item: FoodLocatorCategory) => void;
}

/**
 * A press on the selected tile is ignored, so it can't be deselected here and the caller isn't
 * called again for the same choice. Text and icon turn white on the selected tile's gradient.
 */
export const FoodCategoryItem = ({ item, isSelected, onPress }: FoodCategoryItemProps) => (
  <View style={styles.place}>
    <CardWithIcon
      accessibilityRole="radio"
      selected={isSelected}
      selectedGradientColors={[colors.easternBlu, colors.veniceBlu]}
      onPress={() => !isSelected && onPress(item)}
      style={styles.card}
      contentContainerStyle={styles.content}
    >
      <Typography variant="body_xs_bold" color={isSelected ? colors.solidWhite : colors.solidBlack} style={styles.name}>
        {shownName(item.name)}
      </Typography>
      {getCategoryFoodList(item.name, isSelected ? colors.solidWhite : colors.easternBlu, 60)}
    </CardWithIcon>
  </View>
);

/**
 * The padding is part of the 50%, so two tiles fit side by side in a wrapping row: at a width of
 * 300 each takes 150, with 10 between the cards. The card grows to fill its place, so neighbours
 * with names of different lengths can be equally high.
 */
const styles = StyleSheet.create({
  place: { width: '50%', padding: 5 },
  card: { flexGrow: 1 },
  content: { gap: 8, padding: 16 },
  name: { textAlign: 'center', textTransform: 'uppercase' },
});
