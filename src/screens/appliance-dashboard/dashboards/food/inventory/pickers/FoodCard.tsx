/*
 * Draws a pressable row with a picture and a one-line label, announced as a radio button. It keeps
 * no state: the caller tells whether it is selected and what a press does.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { FoodPicture } from '../../components/FoodPicture';
import { getCategoryFoodList } from '../../components/getCategoryFoodList';

interface FoodCardProps {
  label: string;
  /** The key of the category whose icon is shown. */
  category?: string;
  /**
   * Counts as false if left out, as for a typed name that isn't in the catalogue.
   */
  isSelected?: boolean;
  /**
   * Passed on for a selected card too, so choosing the current value again is up to the caller.
   */
  onPress: () => void;
}

/** A food or a category to choose. */
export function FoodCard({ label, category, isSelected = false, onPress }: FoodCardProps) {
  // Picture and label share this colour, so they change together with the background.
  const color = isSelected ? colors.veniceBlu : colors.mineShaft;
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected]}
      pressableStyle={styles.pressed}
    >
      <FoodPicture>{getCategoryFoodList(category, color)}</FoodPicture>
      <Typography variant="body_md_bold" color={color} numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

/**
 * The label takes the width that the picture leaves, so a long name is cut off there instead of
 * widening the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  selected: { backgroundColor: colors.botticelli },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  label: { flex: 1 },
});
