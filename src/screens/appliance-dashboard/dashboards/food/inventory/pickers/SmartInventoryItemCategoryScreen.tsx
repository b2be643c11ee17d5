/*
 * Lets a person choose the category of the item that is being edited. The choices come from the
 * food catalogue, narrowed down for an upright appliance, and the current choice from the
 * temporary item in the store. A press writes to that same item and goes back, so the opener gets
 * the result through the store and not through navigation.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getIsUpright } from '@/appliances/state/applianceFacts';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { getFoodCategoryListUpright } from '../../model/refrigeratorInventoryUtils';
import { shownName } from '../../model/shownName';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { InventorySkeleton } from '../components/InventorySkeleton';
import { FoodCard } from './FoodCard';
import { useFoodCatalogue } from './useFoodCatalogue';

const { actions, selectors } = smartInventorySlice;

export function SmartInventoryItemCategoryScreen() {
  const dispatch = useAppDispatch();
  const { foodCategory, status, reload } = useFoodCatalogue('foodCategory');
  const isUpright = useAppSelector(getIsUpright);
  // Ids are compared as text further down, so 5 and '5' are the same category. If the item has no
  // category yet, no card is checked.
  const chosen = useAppSelector((state) => selectors.getTmpItem(state).idMacrocategoryCategory);
  const offered = isUpright ? getFoodCategoryListUpright(foodCategory) : foodCategory;

  // Sends the category alone, without a name or date. The store is updated before the page closes,
  // so the page behind it can already read the new value.
  const choose = ({ id }: FoodCategory) => {
    dispatch(actions.updateTmpItem({ idMacrocategoryCategory: id }));
    NavigationService.goBack();
  };
  return (
    <PageFrame
      title={translate('REF.INVENTORY.PICK_CATEGORY')}
      status={status}
      onRetry={reload}
      skeleton={<InventorySkeleton />}
    >
      <Box gap={12}>
        {offered?.map((category) => (
          <FoodCard
            key={category.id}
            label={shownName(category.name)}
            category={category.name}
            isSelected={String(category.id) === String(chosen)}
            onPress={() => choose(category)}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
