/*
 * Draws the recipe filters as controls over a state that the parent owns. Chips, switches and
 * ranges pass their changes on through `setFilters` as they happen, while the longer sections open
 * a sheet that collects its selection until it's confirmed. The catalogue, the appliance's lack of
 * steam and the two flags decide which controls appear or are barred. The only state kept here is
 * which sheet is open.
 */
import { useState } from 'react';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { tennis } from '@/generated/icons/named';
import type { FilterCatalogue } from '@/services/model/records/recipeFilters';
import { getLacksSteam } from '../../../ovens/state/ovenFacts';
import { chosenText, filterSections, ModalContent, optionLabel, usableOptions } from '../model/filterSections';
import { ANY_DURATION, type FilterGroup, type RecipeFilterState } from '../model/RecipeFilterState';
import { withCount } from '../model/withCount';
import { CookingFiltersModal } from './CookingFiltersModal';
import { RangeFilters } from './RangeFilters';

interface CookingFiltersProps {
  catalogue: Partial<FilterCatalogue>;
  filters: RecipeFilterState;
  /**
   * Gets only the fields that changed, so the owner has to merge them into the rest of the
   * filters.
   */
  setFilters: (changed: Partial<RecipeFilterState>) => void;
  isSnapAndCook: boolean;
  isFromMultilevelCookingScreen: boolean;
}

const text = (name: string) => translate(`FILTERS_IH_OV.FILTERS.${name}`);

/** All recipe filters. Options that no recipe of this appliance has are hidden. */
export function CookingFilters(props: CookingFiltersProps) {
  const { catalogue, filters, setFilters, isSnapAndCook, isFromMultilevelCookingScreen: isMultilevel } = props;
  // Undefined means that no sheet is open. The sheet is mounted anew for each opening, so its
  // selection starts from the current filters.
  const [open, setOpen] = useState<ModalContent>();
  const lacksSteam = useAppSelector(getLacksSteam);

  // Barring affects only options that aren't chosen, so that an earlier choice can still be
  // removed. If A is chosen and B isn't, B gets the reason and A stays free; once A is removed, it
  // gets the reason too. The Set is always a new one, so the one in `filters` isn't changed in
  // place.
  const chips = (title: string, group: FilterGroup, options: unknown, isBarred = false) => (
    <ChipGroup
      title={text(title)}
      choices={usableOptions(options).map((option) => ({
        value: option,
        label: optionLabel(option),
        icon: option.includes('RECIPES.COOKING_STYLE.SPORTSMEN') ? tennis : undefined,
        disabledReason: isBarred && !filters[group].has(option) ? text('NOT_WITH_SNAP') : undefined,
      }))}
      values={[...filters[group]]}
      onChange={(values) => setFilters({ [group]: new Set(values) })}
    />
  );
  // Only an explicit false in the catalogue hides a switch; a missing field leaves it offered.
  // Multilevel cooking takes away video and probe but not steam, which instead depends on the
  // appliance. `as const` keeps the names as literal types, so that they can index the filters.
  const switches = [
    ['favourite', 'FAVOURITE', true],
    ['withVideo', 'VIDEO', catalogue.withVideo !== false && !isMultilevel],
    ['withProbe', 'PROBE', catalogue.withProbe !== false && !isMultilevel],
    ['steam', 'STEAM', catalogue.steam !== false && !lacksSteam],
  ] as const;

  // The catalogue's durations are spread last and replace the defaults; if it has none,
  // ANY_DURATION stands as it is.
  return (
    <>
      {chips('COURSE', 'selectedFoodCourses', catalogue.courses)}
      {chips('DIET', 'selectedFoodDiets', catalogue.diets)}
      <List.Item>
        {Object.values(ModalContent).map((section) => {
          // Each entry links a section's title with its Set in the filters and its list in the
          // catalogue, so one row layout serves all sections.
          const { title, group, options } = filterSections[section];
          return (
            <Item.Semantic
              key={section}
              isVisible={usableOptions(catalogue[options]).length > 0}
              interactionType="navigation"
              title={withCount(translate(title), filters[group].size)}
              description={chosenText(section, filters)}
              onPress={() => setOpen(section)}
              testID={`section-${section}`}
            />
          );
        })}
      </List.Item>
      <RangeFilters durations={{ ...ANY_DURATION, ...catalogue.duration }} filters={filters} setFilters={setFilters} />
      {chips('SEASON', 'selectedSeasonsSet', catalogue.seasons, isSnapAndCook)}
      <List.Item>
        {switches.map(([name, title, isOffered]) => (
          <Item.Semantic
            key={name}
            isVisible={isOffered}
            interactionType="toggle"
            title={text(title)}
            isSelected={!!filters[name]}
            onPress={() => setFilters({ [name]: !filters[name] })}
          />
        ))}
      </List.Item>
      {open && (
        <CookingFiltersModal
          section={open}
          catalogue={catalogue}
          filters={filters}
          onChange={setFilters}
          onClose={() => setOpen(undefined)}
        />
      )}
    </>
  );
}
