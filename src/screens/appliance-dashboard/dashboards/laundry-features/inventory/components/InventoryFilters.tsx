import { memo, useState } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemSelect } from '@/_shared/design-system/components/items/ItemSelect';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { ButtonSwitch } from '@/_shared/kuv-ui/components/selection/ButtonSwitch';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import { garmentsSlice } from '../../state/garmentsSlice';
import { arrangeGarments, garmentSorts, NO_GARMENT_FILTERS, type GarmentSort } from '../model/arrangeGarments';

const { actions, selectors } = garmentsSlice;

interface SortListProps {
  selectedItem: GarmentSort;
  onSelect: (item: GarmentSort) => void;
}

/** Shows the current order, and expands to the others. */
function SortList({ selectedItem, onSelect }: SortListProps) {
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
              setIsOpen(false);
              onSelect(item);
            }}
          />
        ))}
    </Box>
  );
}

/** The drawer that sorts and filters the wardrobe. */
export const InventoryFilters = memo(function InventoryFilters(drawer: { isVisible: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(selectors.getLabelInventoryList);
  const stored = {
    filters: useAppSelector(selectors.getLabelInventoryFilters),
    sort: useAppSelector(selectors.getLabelInventorySort),
  };
  // Includes selected tags that no garment has any more, so that they can be unselected.
  const tags = [...new Set([...list.flatMap((garment) => garment.tags ?? []), ...stored.filters.tags])].sort(
    compareNames,
  );

  return (
    <OptionDrawer<typeof stored>
      {...drawer}
      title={translate('PROGRAM_LIST.FILTER_AND_SORT')}
      value={stored}
      problemOf={({ filters, sort }) =>
        list.length > 0 && arrangeGarments(list, filters, sort).length === 0
          ? translate('INVENTORY_FILTERS.NO_MATCH')
          : undefined
      }
      onConfirm={({ filters, sort }) => {
        dispatch(actions.storeInventoryFilters(filters));
        dispatch(actions.storeInventorySorting(sort));
      }}
    >
      {({ filters, sort } = stored, change) => {
        const needing = (needsAll: boolean) => () => change({ sort, filters: { ...filters, needsAll } });
        return (
          <>
            <SortList selectedItem={sort} onSelect={(chosen) => change({ filters, sort: chosen })} />
            <ChipGroup
              title={translate('INVENTORY_FILTERS.TAGS')}
              choices={tags.map((tag) => ({ value: tag, label: tag }))}
              values={filters.tags}
              onChange={(chosen) => change({ sort, filters: { ...filters, tags: chosen } })}
            />
            {filters.tags.length > 1 && (
              <ButtonSwitch
                description={translate('INVENTORY_FILTERS.GARMENTS_WITH')}
                selectedIndex={Number(filters.needsAll)}
                items={[
                  { title: translate('INVENTORY_FILTERS.ANY_TAG'), onPress: needing(false) },
                  { title: translate('INVENTORY_FILTERS.ALL_TAGS'), onPress: needing(true) },
                ]}
              />
            )}
            <LinkButton
              label={translate('GLOBALS.GENERAL.RESET')}
              onPress={() => change({ filters: NO_GARMENT_FILTERS, sort: garmentSorts[0] })}
            />
          </>
        );
      }}
    </OptionDrawer>
  );
});
