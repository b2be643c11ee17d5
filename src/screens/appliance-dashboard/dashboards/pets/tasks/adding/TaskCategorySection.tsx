import { StyleSheet, View } from 'react-native';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithLabel } from '@/_shared/kuv-ui/components/tiles/CardWithLabel';
import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { getTaskCategoryIcon } from '../../model/petLooks';

interface TaskCategorySectionProps {
  categories: readonly string[];
  selectedCategory: string | undefined;
  onPressCategory: (category: string) => void;
}

export function TaskCategorySection({ categories, selectedCategory, onPressCategory }: TaskCategorySectionProps) {
  const width = useIsLargeText() ? '100%' : '50%';
  return (
    <View style={styles.grid}>
      {categories.map((category) => {
        const selected = category === selectedCategory;
        return (
          <View key={`task-category-${category}`} style={[styles.cell, { width }]}>
            <CardWithLabel
              title={capitalizeFirstLetter(translate(category))}
              iconName={getTaskCategoryIcon(category)}
              iconStyle={{ fontSize: 36, color: selected ? colors.solidWhite : colors.mineShaft }}
              selected={selected}
              onPress={() => onPressCategory(category)}
              style={styles.tile}
              testID={category}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { padding: 4 },
  tile: { height: 112 },
});
