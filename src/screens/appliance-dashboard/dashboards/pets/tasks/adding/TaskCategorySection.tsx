/*
 * Shows the task categories as a grid of cards, of which the selected one is highlighted. A
 * category is a translation key, and the same text also serves to find the icon, to identify the
 * card and to report a press. It must therefore be unique within the list and be passed on
 * untranslated.
 */
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithLabel } from '@/_shared/kuv-ui/components/tiles/CardWithLabel';
import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { getTaskCategoryIcon } from '../../model/petLooks';

interface TaskCategorySectionProps {
  categories: readonly string[];
  /**
   * No card is highlighted while this is undefined, as before the first choice.
   */
  selectedCategory: string | undefined;
  onPressCategory: (category: string) => void;
}

export function TaskCategorySection({ categories, selectedCategory, onPressCategory }: TaskCategorySectionProps) {
  return (
    <CardGrid>
      {categories.map((category) => {
        const selected = category === selectedCategory;
        return (
          <CardWithLabel
            key={category}
            title={capitalizeFirstLetter(translate(category))}
            iconName={getTaskCategoryIcon(category)}
            iconStyle={{ fontSize: 36, color: selected ? colors.solidWhite : colors.mineShaft }}
            selected={selected}
            onPress={() => onPressCategory(category)}
            style={{ height: 112 }}
            testID={category}
          />
        );
      })}
    </CardGrid>
  );
}
