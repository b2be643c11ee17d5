/*
 * Shows the order as a row that expands in place to the list of orders. Whether it's open is kept
 * here, but the selected order belongs to the parent, so a choice becomes visible only when it
 * comes back as `selectedItem`. Orders are compared by `label` and not by identity, so a copy of
 * an order is still recognised, and the labels must be unique.
 */
import { useState } from 'react';
import { ItemSelect } from '@/_shared/design-system/components/items/ItemSelect';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { translate } from '@/app/core/translate';
import { garmentSorts, type GarmentSort } from '../model/arrangeGarments';

interface SortListProps {
  selectedItem: GarmentSort;
  onSelect: (item: GarmentSort) => void;
}

/** Shows the current order, and expands to the others. */
export function SortList({ selectedItem, onSelect }: SortListProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box>
      <ItemFrame onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }}>
        <ItemCore
          title={translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS_SORT.PREVIEW')}
          description={translate(selectedItem.label)}
        />
        <IconMonochrome name={isOpen ? 'icon.common.chevron-up' : 'icon.common.chevron-down'} />
      </ItemFrame>
      {isOpen &&
        garmentSorts.map((item) => (
          <ItemSelect
            key={item.label}
            title={translate(item.label)}
            isSelected={item.label === selectedItem.label}
            onPress={() => {
              // Choosing closes the list, even if the order was already selected.
              setIsOpen(false);
              onSelect(item);
            }}
          />
        ))}
    </Box>
  );
}
