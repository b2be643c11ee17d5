import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What is chosen in guided cooking and defrosting. */
export const guidedFoods = iconFamily(
  { size: 80, viewBox: true, paint: { from: 'color', or: colors.easternBlue } },
  {
    Beef: 'steak',
    Bread: 'loaf',
    Cake: 'tabler:cake',
    Fish: 'tabler:fish',
    Fruit: 'tabler:apple',
    Lamb: 'kebab_dining',
    Pasta: 'dinner_dining',
    Pizza: 'tabler:pizza',
    Pork: 'tabler:pig',
    Poultry: 'tabler:meat',
    Tart: 'pie',
    Vegetables: 'tabler:carrot',
  },
);
