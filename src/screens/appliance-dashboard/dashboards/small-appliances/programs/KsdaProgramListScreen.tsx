/*
 * Lists the startable programs of the active small appliance, with search, jug tabs and
 * favourites. Catalogue entries get their name added, pass the filter for tab and search, and
 * become rows, while the toaster's manual program is taken out and placed in the header. Opening
 * either kind goes to the details screen. Tab and search text are local state, from which the
 * visible rows are derived on each render.
 */
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isBL } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType, getStartProgram } from '@/appliances/state/activeAppliance';
import { ProgramsSkeleton } from '@/programs/list/components/ProgramsSkeleton';
import { SearchEmptyState } from '@/programs/list/components/SearchEmptyState';
import { startablePrograms } from '../../../model/programFacts';
import { useFavouriteToggle } from '../../ovens/programs/list/useFavouriteToggle';
import { useProgramTitle } from '../../ovens/programs/useProgramTitle';
import { programTabsOf } from './model/programTabs';
import { smallDescriptionOf } from './model/smallDescriptionOf';
import { factsOf, fitsJug, valuesOf } from './model/smallSettings';
import { ProgramSearch } from './ProgramSearch';
import { SmallProgramRow } from './SmallProgramRow';

/**
 * Compared in two places: it keeps this program out of the rows and finds it for the header. Both
 * must use the same name, or the program would appear twice or not at all.
 */
const TOASTERS_OWN = 'PROGRAMS.TO.MANUAL';

/** The programs of a kettle, a blender or a toaster oven. */
export function KsdaProgramListScreen() {
  const applianceType = useAppSelector(getActiveApplianceType);
  const catalogue = useAppSelector(getStartProgram);
  const tabs = programTabsOf(applianceType);
  // Set on the first render only: 'multiserve' for a blender, 'standard' for a kettle, 'programs'
  // for a type without tabs of its own.
  const [tab, setTab] = useState(tabs[0]?.key ?? '');
  const [search, setSearch] = useState('');
  const titleOf = useProgramTitle();
  const { favouriteOf, toggle } = useFavouriteToggle();
  const status = useCatalogueStatus();

  // The name is written into each definition because titles, list keys, the filter and navigation
  // need it. It comes after the spread, so it wins over a name that the definition may already
  // have.
  const all = startablePrograms(catalogue).map(([programName, program]) => ({ ...program, programName }));
  // Only a blender's tab key is the name of a jug. A key such as 'standard' must not reach
  // fitsJug, which would then hide each program that names its jugs.
  const jug = isBL(applianceType) ? tab : undefined;
  // On the 'personal' tab, a program that names only the 'multiserve' jug is hidden, while one
  // that names no jug stays on each tab. The search looks at title and description together, as
  // one text.
  const isShown = (program: CommandDefinition) =>
    program.programName !== TOASTERS_OWN &&
    (!jug || fitsJug(program, jug)) &&
    matchesSearch(`${titleOf(program)} ${smallDescriptionOf(program)}`, search);
  const toastersOwn = all.find(({ programName }) => programName === TOASTERS_OWN);

  // Only the name is passed on, so the details screen looks up the definition itself and begins
  // with the default values. For other types than blenders the jug is undefined.
  const open = ({ programName }: CommandDefinition) =>
    NavigationService.navigate(Screen.KsdaProgramDetails, { selectedProgram: { programName }, selectedJug: jug });

  // The catalogue's status reaches the frame only while there are no programs, so a list that is
  // already there stays visible during a reload. The tab is also the list's key: changing it
  // mounts a new list, which begins at the top. The header doesn't pass the filter, so it's
  // removed as soon as the search has more than blanks.
  return (
    <PageFrame
      {...(all.length === 0 && status)}
      title={translate('APPLIANCE_DASHBOARD.PROGRAMS')}
      skeleton={<ProgramsSkeleton />}
      isScrollable={false}
    >
      <Box flex={1} gap={12}>
        <ProgramSearch value={search} onChange={setSearch} findsNothing={!all.some(isShown)} />
        {tabs.length > 1 && (
          <SegmentedControl
            accessibilityLabel={translate('SMALL_PROGRAM.JUG')}
            segments={tabs.map(({ key, title }) => ({ value: key, label: translate(title) }))}
            value={tab}
            onChange={setTab}
          />
        )}
        <FlatList
          key={tab}
          data={all.filter(isShown)}
          keyExtractor={({ programName }) => programName}
          contentContainerStyle={styles.rows}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          ListEmptyComponent={SearchEmptyState}
          ListHeaderComponent={
            toastersOwn && !search.trim() ? (
              <List.Item>
                <Item.Semantic
                  title={translate('IH.COMMON.MANUAL_PROGRAM')}
                  description={smallDescriptionOf(toastersOwn)}
                  leadingIcon={{ iconMonochromeName: 'icon.cross.settings' }}
                  interactionType="navigation"
                  onPress={() => open(toastersOwn)}
                  testID="manual-program"
                />
              </List.Item>
            ) : undefined
          }
          renderItem={({ item }) => (
            <SmallProgramRow
              program={item}
              title={titleOf(item)}
              facts={factsOf(valuesOf(item), { applianceType, jug }).map(({ text }) => text)}
              isFavorite={!!favouriteOf(item)}
              onOpen={open}
              onToggleFavorite={toggle}
            />
          )}
        />
      </Box>
    </PageFrame>
  );
}

/**
 * flexGrow lets short or empty content fill the list's height, and the bottom padding lets the
 * last row scroll well clear of the lower edge.
 */
const styles = StyleSheet.create({ rows: { flexGrow: 1, gap: 10, paddingBottom: 200 } });
