/*
 * Shows the refrigerator's places as tiles and can open a dialog that adds another. The parent
 * holds the selection; a chosen tile and a newly added place both reach it through the same
 * `onChange`. The dialog's visibility is the only state kept here.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getIsUpright } from '@/appliances/state/applianceFacts';
import { getIconFoodList, getIconFoodListForUpright } from '../../components/getIconFoodList';
import { DrawerSelect } from '../../editor/components/DrawerSelect';
import { DrawerType } from '../../editor/model/drawers';
import { shownName } from '../../model/shownName';
import type { ListedPlace } from '../../state/inventoryView';
import { AddInventoryButton } from '../components/AddInventoryButton';

interface PlaceChoiceProps {
  macAddress: string;
  places: readonly ListedPlace[];
  value: string;
  canAdd: boolean;
  onChange: (id: string) => void;
}

/** The picker for the place of new food. A place that is added here is selected. */
export function PlaceChoice({ macAddress, places, value, canAdd, onChange }: PlaceChoiceProps) {
  const [isAdding, setIsAdding] = useState(false);
  const isUpright = useAppSelector(getIsUpright);
  // Uprights have pictures of their own; both functions take the same arguments, so `choices`
  // needn't know which is used.
  const iconOf = isUpright ? getIconFoodListForUpright : getIconFoodList;
  const title = translate('REF.SHOPPING_LIST.GOES_INTO');
  // The ids are used as they are, since `value` and `onChange` work with the same strings.
  const choices = places.map(({ id, name, type }) => ({
    value: id,
    label: shownName(name),
    picture: iconOf(type, colors.veniceBlu),
  }));
  // `DrawerSelect` gives the id of the added place as its second argument, which is passed to
  // `onChange`; without this, the old place would stay selected.
  return (
    <Box gap={12}>
      <PageSection title={title}>
        <OneChoice layout="tiles" choices={choices} value={value} onChange={onChange} accessibilityLabel={title} />
      </PageSection>
      {canAdd && <AddInventoryButton addNewInventory={() => setIsAdding(true)} />}
      <DrawerSelect
        macAddress={macAddress}
        request={{ type: DrawerType.NEW_POSITION }}
        isVisible={isAdding}
        onSelect={(_, placeId) => onChange(placeId)}
        onClose={() => setIsAdding(false)}
      />
    </Box>
  );
}
