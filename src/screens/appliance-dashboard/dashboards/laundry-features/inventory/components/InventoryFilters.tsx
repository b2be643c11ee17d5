/*
 * Lets the person edit a draft of the wardrobe's order and tags, which reaches the store only on
 * confirming. `OptionDrawer` starts from the stored values, hands the draft to the render function
 * and takes each edit through `change`. As `change` gets the whole draft, each control also passes
 * on the part it doesn't edit.
 */
import { memo } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { ButtonSwitch } from '@/_shared/kuv-ui/components/selection/ButtonSwitch';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import { garmentsSlice } from '../../state/garmentsSlice';
import { arrangeGarments, garmentSorts, NO_GARMENT_FILTERS } from '../model/arrangeGarments';
import { SortList } from './SortList';

const { actions, selectors } = garmentsSlice;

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

  // `problemOf` tries the draft on the list with the same `arrangeGarments` that the wardrobe
  // uses. An empty wardrobe isn't reported as a problem, since no choice of filters could give a
  // match there.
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
        // Order and filters are stored by separate actions, so both are dispatched even if only
        // one has changed.
        dispatch(actions.storeInventoryFilters(filters));
        dispatch(actions.storeInventorySorting(sort));
      }}
    >
      {({ filters, sort } = stored, change) => {
        // Builds the handler for one side of the switch and keeps the selected tags and the order.
        // With 'Office' and 'Wool' selected, a garment that only has 'Wool' matches when
        // `needsAll` is false, but not when it's true.
        const needing = (needsAll: boolean) => () => change({ sort, filters: { ...filters, needsAll } });
        // The switch only appears from two tags on, because with a single tag "any" and "all" give
        // the same result. Its index is the boolean as a number, false being 0 and true 1, so the
        // "any" item must stay first. Resetting also changes just the draft and has to be
        // confirmed.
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
