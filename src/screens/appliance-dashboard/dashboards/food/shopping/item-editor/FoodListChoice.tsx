import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceSeriesVersion } from '@/appliances/state/activeAppliance';
import type { FoodList } from '@/services/model/records/foodRecords';
import { getIconFoodList, getIconFoodListForUpright } from '../../components/getIconFoodList';
import { isTirrovaneUpright } from '../../model/refrigeratorInventoryUtils';
import { shownName } from '../../model/shownName';
import { sendChange } from '../../sendChange';
import { foodListsSlice } from '../../state/foodListsSlice';
import { AddInventoryButton } from '../components/AddInventoryButton';
import { isSameName } from '../model/isNameTaken';
import { useOperation } from '../useOperation';

const { createInventoryFoodList } = foodListsSlice.actions;

interface FoodListChoiceProps {
  lists: readonly FoodList[];
  value?: string;
  canAdd: boolean;
  onChange: (id: string) => void;
}

/** Into which of the refrigerator's lists the food goes. */
export function FoodListChoice({ lists, value = '', canAdd, onChange }: FoodListChoiceProps) {
  const [isNaming, setIsNaming] = useState(false);
  const { run, ...progress } = useOperation();
  const isUpright = isTirrovaneUpright(useAppSelector(getActiveApplianceSeriesVersion));
  const iconOf = isUpright ? getIconFoodListForUpright : getIconFoodList;
  const title = translate('REF.SHOPPING_LIST.GOES_INTO');
  const choices = lists.map(({ id, name, type }) => ({
    value: String(id),
    label: shownName(name),
    picture: iconOf(type, colors.veniceBlu),
  }));
  const isTaken = (name: string) => lists.some((list) => isSameName(shownName(list.name), name));

  async function create(name: string) {
    if (await run(sendChange(createInventoryFoodList({ name })))) setIsNaming(false);
  }

  return (
    <Box gap={12}>
      <PageSection title={title}>
        <OneChoice layout="tiles" choices={choices} value={value} onChange={onChange} accessibilityLabel={title} />
      </PageSection>
      {canAdd && <AddInventoryButton addNewInventory={() => setIsNaming(true)} />}
      {isNaming && (
        <NameDialog
          {...progress}
          title={translate('REF.INVENTORY.ADD_INVENTORY')}
          name=""
          field={{ label: translate('REF.SHOPPING_LIST.PLACE_NAME') }}
          button={{ label: translate('GLOBALS.GENERAL.ADD') }}
          missingText={translate('REF.SHOPPING_LIST.NAME_FIRST')}
          errorOf={(name) => (isTaken(name) ? translate('REF.SHOPPING_LIST.NAME_TAKEN') : undefined)}
          onConfirm={create}
          onClose={() => setIsNaming(false)}
        />
      )}
    </Box>
  );
}
