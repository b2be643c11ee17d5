/*
 * Shows the refrigerator's food lists as tiles and lets the person add, rename or delete lists of
 * their own. The selected list belongs to the parent: it comes in as `value`, and a choice goes
 * out through `onChange`. The state `named` decides whether the one name dialog is open and
 * whether it creates or renames. Saving goes through `sendChange` and `useOperation`, whose
 * progress is handed to the dialog.
 */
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
import { OwnPlace } from './OwnPlace';

const { createInventoryFoodList, editInventoryFoodList } = foodListsSlice.actions;

interface FoodListChoiceProps {
  lists: readonly FoodList[];
  value?: string;
  canAdd: boolean;
  onChange: (id: string) => void;
}

/** The picker for the refrigerator's food list. */
export function FoodListChoice({ lists, value = '', canAdd, onChange }: FoodListChoiceProps) {
  /** What the open name dialog is for: a new place, or one of the person's own. */
  const [named, setNamed] = useState<'new' | FoodList>();
  const { run, ...progress } = useOperation();
  const isUpright = isTirrovaneUpright(useAppSelector(getActiveApplianceSeriesVersion));
  const iconOf = isUpright ? getIconFoodListForUpright : getIconFoodList;
  const title = translate('REF.SHOPPING_LIST.GOES_INTO');
  // The picker works with text, so the ids become strings here, and `value` has to be compared
  // with a string below too.
  const choices = lists.map(({ id, name, type }) => ({
    value: String(id),
    label: shownName(name),
    picture: iconOf(type, colors.veniceBlu),
  }));
  // The list that is being renamed is left out, so it can keep its name: with Larder and Cellar,
  // renaming Cellar accepts Cellar but refuses Larder. For a new list, both are refused.
  const isTaken = (name: string) => lists.some((list) => list !== named && isSameName(shownName(list.name), name));
  const own = lists.find(({ id, type }) => type === 'custom' && String(id) === value);
  // The first list that isn't the person's own takes over the selection when `own` is deleted, as
  // the selected id would then point to nothing.
  const builtIn = lists.find(({ type }) => type !== 'custom');
  // Undefined both for a new list and while the dialog is closed, so the texts below need only
  // this one check.
  const known = named === 'new' ? undefined : named;

  async function save(name: string) {
    const change = known
      ? editInventoryFoodList({ inventoryId: known.id, name, iconName: known.icon ?? undefined })
      : createInventoryFoodList({ name });
    // After a failed change, `named` is kept and the dialog stays open, so the person can try
    // again.
    if (await run(sendChange(change))) setNamed(undefined);
  }

  return (
    <Box gap={12}>
      <PageSection title={title}>
        <OneChoice layout="tiles" choices={choices} value={value} onChange={onChange} accessibilityLabel={title} />
      </PageSection>
      {own && (
        <OwnPlace
          place={own}
          onRename={() => setNamed(own)}
          onDeleted={() => builtIn && onChange(String(builtIn.id))}
        />
      )}
      {canAdd && <AddInventoryButton addNewInventory={() => setNamed('new')} />}
      {named && (
        <NameDialog
          {...progress}
          title={translate(known ? 'REF.SMART_INVENTORY.RENAME_NAMED' : 'REF.INVENTORY.ADD_INVENTORY', {
            name: known?.name,
          })}
          name={known?.name ?? ''}
          field={{ label: translate('REF.SHOPPING_LIST.PLACE_NAME') }}
          button={{ label: translate(known ? 'BLOCKS.DRAFT.SAVE' : 'GLOBALS.GENERAL.ADD') }}
          missingText={translate('REF.SHOPPING_LIST.NAME_FIRST')}
          errorOf={(name) => (isTaken(name) ? translate('REF.SHOPPING_LIST.NAME_TAKEN') : undefined)}
          onConfirm={save}
          onClose={() => setNamed(undefined)}
        />
      )}
    </Box>
  );
}
