/*
 * Edits one filter section in a sheet, on a copy of its selection. Ticking an option changes only
 * the copy; confirming sends the whole new selection to the parent and closes the sheet, and
 * closing it any other way drops the copy. The search field narrows the visible rows and leaves
 * the selection alone.
 */
import { useState } from 'react';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { compareNames } from '@/app/core/languageTag';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import type { FilterCatalogue } from '@/services/model/records/recipeFilters';
import { filterSections, optionLabel, usableOptions, type ModalContent } from '../model/filterSections';
import type { RecipeFilterState } from '../model/RecipeFilterState';

interface CookingFiltersModalProps {
  section: ModalContent;
  catalogue: Partial<FilterCatalogue> | undefined;
  filters: RecipeFilterState;
  onChange: (changed: Partial<RecipeFilterState>) => void;
  onClose: () => void;
}

/** The options of one filter section. Selections apply on confirmation; a reset applies at once. */
export function CookingFiltersModal({ section, catalogue, filters, onChange, onClose }: CookingFiltersModalProps) {
  const { title, search: searchKey, group, options } = filterSections[section];
  // The filters are read only on mount, so later changes to them don't reach this copy. The parent
  // must mount the sheet again for another section.
  const [chosen, setChosen] = useState([...filters[group]]);
  const [search, setSearch] = useState('');
  // The labels are made first, so that searching and sorting work on the text that's shown and not
  // on the option's key. Sorting changes an array in place, but here it's the new one from
  // `filter`, so the catalogue keeps its order.
  const rows = usableOptions(catalogue?.[options])
    .map((option) => ({ option, label: optionLabel(option) }))
    .filter(({ label }) => matchesSearch(label, search))
    .sort((one, other) => compareNames(one.label, other.label));

  function resetSection() {
    setChosen([]);
    // The sheet stays open, and closing it afterwards doesn't bring the old selection back.
    // Clearing `chosen` as well keeps a later confirmation from restoring it.
    onChange({ [group]: new Set() });
  }

  function confirm() {
    // Options hidden by the search are included: with A and B ticked and only B visible, both are
    // sent.
    onChange({ [group]: new Set(chosen) });
    onClose();
  }

  return (
    <BottomSheet.Standard
      isVisible
      title={translate(title)}
      onClose={onClose}
      headerAction={<LinkButton label={translate('IH.BUTTONS.RESET')} onPress={resetSection} />}
      primaryButton={{ label: translate('IH.BUTTONS.CONFIRM'), onPress: confirm, testID: 'confirm-section' }}
    >
      <SearchBar
        value={search}
        onChange={setSearch}
        placeholder={translate(searchKey)}
        findsNothing={rows.length === 0}
      />
      <Box gap={4}>
        {rows.map(({ option, label }) => (
          <Checkbox
            key={option}
            label={label}
            isSelected={chosen.includes(option)}
            onPress={() => setChosen(toggled(chosen, option))}
          />
        ))}
        {rows.length === 0 && (
          <Typography variant="body_md_regular">{translate('FILTERS_IH_OV.FILTERS.NO_OPTION')}</Typography>
        )}
      </Box>
    </BottomSheet.Standard>
  );
}
