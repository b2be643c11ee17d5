/*
 * Checks which empty state the list shows under the favourites filter when it is given no
 * programs, once with a favourite in the store and once without.
 */
import { NavigationContext } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { programsSlice } from '../../state/programsSlice';
import { CyclesList } from './CyclesList';

const world = withCloud();

test.each([true, false])(
  'a tab without favourites says so only if there are none elsewhere (there are: %s)',
  (isFavorite) => {
    // The store holds the appliance's whole program list, which decides between the two messages.
    // The empty programs prop below is what makes the empty state appear.
    const { actions } = programsSlice;
    world.store.dispatch(
      actions.initializeProgramsPage({ rawPrograms: [{ isFavorite }], filteredPrograms: [] } as never),
    );
    const quick = { filters: { quickFilter: 'favorite' }, filtersCount: 0 } as never;
    const page = drawOnce(
      world.store,
      <NavigationContext value={{ isFocused: () => true } as never}>
        <CyclesList programs={[]} quick={quick} />
      </NavigationContext>,
    );
    // With a favourite elsewhere the pair is [true, false], without one [false, true], so showing
    // both texts or neither also fails.
    expect([page.includes('No favourite title'), page.includes('None title')]).toEqual([isFavorite, !isFavorite]);
  },
);
