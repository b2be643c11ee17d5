/*
 * Lets the person arrange the program list by a sort and filters, with a count of the programs
 * that would remain. `FilterPage` holds the draft, which starts from the stored filters and sort,
 * and passes it to the children with a function to change it. Nothing reaches the store before
 * `onApply`, which writes the sort and the filters and then returns to the list. The sort is
 * picked in a drawer, whose visibility is the only local state.
 */
import { useState } from 'react';
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { mixpanelFilterAndSortingInteraction } from '@/appliances/analytics/events';
import { isDW } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType, getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { useNavigateToProgramList } from '@/screens/appliance-dashboard/frame/useNavigateToProgramList';
import type { ProgramFilters, ProgramSort } from '../model/ProgramFilters';
import { programsSlice } from '../state/programsSlice';
import { Filtering } from './components/Filtering';
import { useProgramsStatus } from './hooks/useProgramsStatus';
import { useQuickFilters } from './hooks/useQuickFilters';
import { filterProgramsByUnit } from './model/buildProgramList';
import { liftedFilters, passing, withChipAsKind } from './model/filterRules';
import { getSortingList } from './model/sortRules';

const { actions, selectors } = programsSlice;

/**
 * Sort and filters share one draft but are stored separately, so `onApply` and the children take
 * `sort` out first.
 */
type Arrangement = ProgramFilters & { sort: ProgramSort };

/** Has every field, also undefined ones: updates are merged, so a missing field would keep its old value. */
const UNSORTED: ProgramSort = { id: undefined, order: undefined, label: undefined };

/** Sorting and filters for the list of programs. */
export function ProgramsFilterScreen() {
  const dispatch = useAppDispatch();
  const all = useAppSelector(selectors.getAllProgramsList);
  const storedSort = useAppSelector(selectors.getAllProgramsSort);
  const unitName = useAppSelector(getApplianceUnitName);
  const hasWaterEfficiency = isDW(useAppSelector(getActiveApplianceType));
  const { filters, apply } = useQuickFilters();
  // Both the initial draft and its "no filters" state derive from this value, so they agree on
  // what can't be lifted.
  const stored = withChipAsKind(filters);
  const { goToProgramList } = useNavigateToProgramList();
  const { status, onRetry } = useProgramsStatus();
  const [isSorting, setIsSorting] = useState(false);

  // Taken from the stored filters and not from the draft, so the programs and sorts on offer stay
  // the same while the person edits.
  const { washingType } = stored;
  // The base for counting: programs of other units or another washing type are already gone, and
  // `countOf` applies the draft to what is left.
  const programs = passing(filterProgramsByUnit(all, unitName), { washingType });
  // The position in this array is the value in the drawer: 0 is the list's own order and 1 the
  // first real sort. A stored sort that isn't offered here gives -1, so no choice is marked.
  const sorts = [UNSORTED, ...getSortingList(washingType, hasWaterEfficiency)];
  // Only the unsorted choice needs the translated text, as its label is undefined.
  const nameOf = ({ label }: ProgramSort) => label ?? translate('PROGRAM_LIST.OWN_ORDER');

  function onApply({ sort, ...chosen }: Arrangement) {
    // Both values are undefined for the list's own order.
    mixpanelFilterAndSortingInteraction({ sortingName: sort.id, sortingValue: sort.order });
    dispatch(actions.updateAllProgramsSorting(sort));
    apply(chosen);
    // Comes last, so the list opens with the new sort and filters already dispatched.
    goToProgramList();
  }

  return (
    <FilterPage<Arrangement>
      title={translate('PROGRAM_LIST.FILTER_AND_SORT')}
      status={status}
      onRetry={onRetry}
      filters={{ ...stored, sort: storedSort }}
      noFilters={{ ...liftedFilters(stored), sort: UNSORTED }}
      countOf={(chosen) => passing(programs, chosen).length}
      onApply={onApply}
    >
      {({ sort, ...chosen }, change) => (
        <>
          <ListItem>
            <ItemSemantic
              title={translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS_SORT.PREVIEW')}
              feedback={{ label: nameOf(sort) }}
              leadingIcon={{ iconMonochromeName: 'icon.common.sorting-az' }}
              interactionType="navigation"
              onPress={() => setIsSorting(true)}
              testID="sort"
            />
          </ListItem>
          <Filtering programs={programs} filters={chosen} onChange={change} />
          <ChoiceDrawer
            isVisible={isSorting}
            title={translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS_SORT.PREVIEW')}
            choices={sorts.map((option, value) => ({ value, label: nameOf(option) }))}
            value={sorts.findIndex(({ id, order }) => id === sort.id && order === sort.order)}
            onConfirm={(place) => change({ sort: sorts[place] ?? UNSORTED })}
            onClose={() => setIsSorting(false)}
          />
        </>
      )}
    </FilterPage>
  );
}
