/*
 * Renders a horizontally scrolling row of chips: the first opens the full filters screen, the
 * others open a modal for a single filter group. The filter isn't held here. It comes in through
 * `search`, and a change in the modal is merged into it and passed to `search.apply`, which
 * restarts the list. The only local state is the section whose modal is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { cookingAppliances } from '../model/applianceGroups';
import { filterSections, ModalContent, usableOptions } from '../model/filterSections';
import { withCount } from '../model/withCount';
import { CookingFiltersModal } from './CookingFiltersModal';
import { useFilterCatalogue } from './useFilterCatalogue';
import type { RecipeSearch } from './useRecipeSearch';

/**
 * Sets the order of the chips, which differs from the order in `filterSections`.
 */
const SECTIONS = [ModalContent.INGREDIENTS, ModalContent.COUNTRY, ModalContent.OCCASIONS];

/** The row above a list: a link to all filters, and the three most used ones. */
export function QuickFilters({ search, isSnapAndCook }: { search: RecipeSearch; isSnapAndCook: boolean }) {
  const { catalogue, filters, counter } = search;
  const [open, setOpen] = useState<ModalContent>();
  const isOffered = useAppSelector((state) => cookingAppliances.includes(getActiveApplianceType(state)));
  // Has to stay above the early return, because React needs the same hooks to run in the same
  // order on every render. Its status is ignored here.
  useFilterCatalogue();
  if (!isOffered) return null;

  // Until the catalogue is loaded, `usableOptions` receives undefined and returns an empty list,
  // so just the first chip is shown.
  const sections = SECTIONS.filter((section) => usableOptions(catalogue?.[filterSections[section].options]).length > 0);
  return (
    <>
      <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <Chips
          label={withCount(translate('FILTERS_IH_OV.FILTERS.TITLE'), counter)}
          iconMonochromeName="icon.cross.filter"
          isSelected={counter > 0}
          onPress={() => NavigationService.navigate(Screen.FiltersPage, { isSnapAndCook })}
        />
        {sections.map((section) => {
          const { title, group } = filterSections[section];
          // Counts chosen options, whereas `counter` counts active groups: three ingredients and
          // nothing else give 3 here and 1 on the first chip.
          const { size } = filters[group];
          return (
            <Chips
              key={section}
              label={withCount(translate(title), size)}
              isSelected={size > 0}
              onPress={() => setOpen(section)}
            />
          );
        })}
      </DSScrollView>
      {open && (
        <CookingFiltersModal
          section={open}
          catalogue={catalogue}
          filters={filters}
          onChange={(changed) => search.apply({ ...filters, ...changed })}
          onClose={() => setOpen(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ row: { gap: 8, paddingVertical: 4 } });
