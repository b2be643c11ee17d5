/*
 * Shows a room's category as a row and opens a drawer in which another one can be chosen. The
 * categories come from the store and are requested when the row mounts. The choice isn't kept
 * here: it goes to the caller through `onChange`, and the row shows it once the caller passes the
 * new `category`.
 */
import { useEffect, useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { roomIcon } from '../model/roomIcons';
import { airToWaterSlice } from '../state/airToWaterSlice';

const { actions, selectors } = airToWaterSlice;

const categoryText = (category: string) => translate(`ATW.ROOM_CATEGORY.${category}`);

interface RoomCategoryProps {
  category: string;
  isSaving: boolean;
  onChange: (category: string) => void;
}

/** Selects the room's category, which determines its picture. */
export function RoomCategory({ category, isSaving, onChange }: RoomCategoryProps) {
  const dispatch = useAppDispatch();
  // Until the list has loaded, the current category is the only choice, so the drawer still has an
  // entry for the selected value.
  const categories = useAppSelector(selectors.getCategories) ?? [{ id: category }];
  const [isOpen, setIsOpen] = useState(false);
  // `void` drops the result of the dispatch, because React would take a returned value for a
  // clean-up function.
  useEffect(() => void dispatch(actions.retrieveCategories()), [dispatch]);
  const title = translate('ATW.THERMOSTAT_DETAILS.SETTING.TYPE.TITLE');
  return (
    <>
      <Item.Semantic
        interactionType="navigation"
        title={title}
        description={categoryText(category)}
        state={isSaving ? 'waiting' : undefined}
        onPress={() => setIsOpen(true)}
        testID="category"
      />
      <ChoiceDrawer
        isVisible={isOpen}
        title={title}
        value={category}
        choices={categories.map(({ id }) => ({ value: id, label: categoryText(id), icon: roomIcon(id) }))}
        onConfirm={onChange}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
