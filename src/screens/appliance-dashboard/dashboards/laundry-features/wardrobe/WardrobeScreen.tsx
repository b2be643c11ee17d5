/*
 * Lists the garments after applying the filters and sort order kept in the garments slice. The
 * loading status comes from a separate hook and is treated differently depending on whether any
 * garments are stored: an empty list hands it to the page frame, a filled one stays visible with a
 * note on top. The filter panel is a sibling of the frame and is opened by the header's action.
 */
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { WASHTutorials } from '../../laundry/tutorials/WASHTutorials';
import { InventoryFilters } from '../inventory/components/InventoryFilters';
import { arrangeGarments, NO_GARMENT_FILTERS } from '../inventory/model/arrangeGarments';
import { garmentsSlice } from '../state/garmentsSlice';
import { GarmentRow } from './components/GarmentRow';
import { useWardrobe } from './useWardrobe';

const { actions, selectors } = garmentsSlice;
/**
 * Kept outside the component so that the list gets the same style object on each render.
 */
const GAP = { gap: 8 };

export function WardrobeScreen() {
  const dispatch = useAppDispatch();
  const list = useAppSelector(selectors.getLabelInventoryList);
  const filters = useAppSelector(selectors.getLabelInventoryFilters);
  const sort = useAppSelector(selectors.getLabelInventorySort);
  // Arranges again only when the garments, filters or order change, not when the filter panel
  // opens or the status changes.
  const shown = useMemo(() => arrangeGarments(list, filters, sort), [list, filters, sort]);
  const { status, onRetry } = useWardrobe();
  const [isFiltering, setIsFiltering] = useState(false);

  // Looks at the unfiltered list. If filters hide all 12 of 12 garments, the page isn't empty: the
  // filter action stays, and the note says 0 of 12 and offers to show all.
  const isEmpty = list.length === 0;
  const filter = {
    iconMonochromeName: 'icon.cross.filter',
    accessibilityLabel: translate('PROGRAM_LIST.FILTER_AND_SORT'),
    onPress: () => setIsFiltering(true),
  } as const;
  // Passed as the list's header, so the notes scroll with the rows and appear even when no row is
  // left. The first note is for a failed refresh while older garments are still shown; loading
  // itself gets no note here.
  const notes = (
    <Box gap={8}>
      {!!status && status !== 'loading' && (
        <InfoBoxStandalone
          type="warning"
          description={translate('WARDROBE.MAY_BE_OLD')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
        />
      )}
      {filters.tags.length > 0 && (
        <InfoBoxStandalone
          iconMonochromeName="icon.cross.filter"
          description={translate('WARDROBE.FILTERED', {
            shown: shown.length,
            all: list.length,
            tags: filters.tags.join(', '),
          })}
          button={{
            label: translate('WARDROBE.SHOW_ALL'),
            // Clears the filters in the store, from which the list above is arranged anew.
            onPress: () => dispatch(actions.storeInventoryFilters(NO_GARMENT_FILTERS)),
          }}
        />
      )}
    </Box>
  );

  // The frame receives a status only for an empty list, with 'empty' as the fallback when nothing
  // is loading or failed. The tutorials wait for the same moment, so they don't cover a loading or
  // failed page.
  return (
    <>
      <PageFrame
        title={translate('LAUNDRY_MENU.WARDROBE')}
        action={isEmpty ? undefined : filter}
        isScrollable={false}
        status={isEmpty ? (status ?? 'empty') : undefined}
        onRetry={onRetry}
        skeleton={
          <Box gap={8}>
            {[1, 2, 3, 4].map((row) => (
              <Item.Image key={row} isLoading />
            ))}
          </Box>
        }
        emptyState={{
          illustrationName: 'COLORFUL_TSHIRT',
          title: translate('WARDROBE.EMPTY_TITLE'),
          description: translate('WARDROBE.EMPTY_DESCRIPTION'),
        }}
        buttons={{
          buttonPrimary: {
            label: translate('WARDROBE.SCAN'),
            onPress: () => NavigationService.navigate('GarmentLabelScan'),
          },
        }}
      >
        <FlatList
          data={shown}
          keyExtractor={({ id }) => id}
          contentContainerStyle={GAP}
          ListHeaderComponent={notes}
          renderItem={({ item }) => (
            <GarmentRow
              garment={item}
              onPress={() => NavigationService.navigate('GarmentDetailView', { id: item.id })}
            />
          )}
        />
      </PageFrame>
      <InventoryFilters isVisible={isFiltering} onClose={() => setIsFiltering(false)} />
      <WASHTutorials isVisible={isEmpty && !status} />
    </>
  );
}
