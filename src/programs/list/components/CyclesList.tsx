/*
 * Turns the programs that the filters left over into rows and routes the gestures on them. The
 * programs are held back while the page is out of focus, go through processProgramList together
 * with the appliance type, and the result feeds both the rows and the recommended shelf above
 * them. Whether the title is folded lives in filtersSlice: scrolling folds and unfolds it, and a
 * change of filters or sorting unfolds it again. A swipe for favourites only stores the program,
 * and that state then decides which dialog is open.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { filtersSlice } from '@/app/frame/state/filtersSlice';
import { mixpanelApplianceInteraction } from '@/appliances/analytics/events';
import { isDW } from '@/appliances/model/ApplianceType';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getActiveApplianceType, getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { useLaundryStart } from '@/screens/appliance-dashboard/dashboards/laundry/start/useLaundryStart';
import { FavouriteNameDialog } from '../../favourites/components/FavouriteNameDialog';
import { RemoveFavouriteDialog } from '../../favourites/components/RemoveFavouriteDialog';
import { entryId, type ProgramListEntry } from '../../model/ProgramListEntry';
import { useStartObstacle } from '../../start/useStartObstacle';
import { programsSlice } from '../../state/programsSlice';
import { useGoToProgramCycleDetail } from '../../useGoToProgramCycleDetail';
import type { QuickFilters } from '../hooks/useQuickFilters';
import { filterProgramsByUnit } from '../model/buildProgramList';
import { processProgramList, type ShownProgram } from '../model/processProgramList';
import { ProgramListItem } from './ProgramListItem';
import { ProgramsInEvidence } from './ProgramsInEvidence';

const { getAllProgramsList, getAllProgramsSort, getPremiumPrograms, getProgramsInEvidence } = programsSlice.selectors;
const { setIsHeaderVisible } = filtersSlice.actions;

// Folding the title scrolls the list by its height. The thresholds are further apart, so that it doesn't flicker.
const FOLDS_BELOW = 120;
/**
 * Between the two limits nothing changes: at an offset of 60 a visible title stays visible and a
 * folded one stays folded.
 */
const UNFOLDS_ABOVE = 20;

/**
 * Explains an empty list and offers to reset the filters. There are three cases: no match for
 * ordinary filters, no favourite here although the appliance has some, and no favourite at all.
 */
function NothingLeft({ filters, resetFilters }: QuickFilters) {
  // This looks at all programs of the appliance unit and not at the filtered ones, which are empty
  // whenever this component shows. The selector returns a boolean, so a new program list causes a
  // re-render only if the answer changes.
  const hasFavorites = useAppSelector((state) =>
    filterProgramsByUnit(getAllProgramsList(state), getApplianceUnitName(state)).some(({ isFavorite }) => isFavorite),
  );
  const isFavorites = filters.quickFilter === 'favorite';
  const [title, description] = !isFavorites
    ? ['PROGRAM_LIST.NO_MATCH_TITLE', 'PROGRAM_LIST.NO_MATCH_DESCRIPTION']
    : hasFavorites
      ? ['PROGRAM_LIST.NO_FAVOURITE_TITLE', 'PROGRAM_LIST.NO_FAVOURITE_DESCRIPTION']
      : ['FAVOURITES.NONE_TITLE', 'FAVOURITES.NONE_DESCRIPTION'];
  return (
    <EmptyState
      variant="page"
      illustrationName={isFavorites ? 'FAVOURITE' : 'SEARCH'}
      title={translate(title)}
      description={translate(description)}
      button={{ label: translate('PROGRAM_LIST.SHOW_ALL'), variant: 'secondary', onPress: resetFilters }}
    />
  );
}

/** The value from when the page was last focused, so that a hidden list doesn't re-render. */
function useWhileFocused<Value>(value: Value): Value {
  // While focused, the hook returns the current value at once and stores it during rendering,
  // which makes React render again straight away. That ends because held then equals value, so the
  // caller must pass a reference that stays the same between renders. An array built anew in each
  // render would loop. Without focus the stored value is returned, and newer ones wait until the
  // focus is back.
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(value);
  if (isFocused && held !== value) setHeld(value);
  return isFocused ? value : held;
}

/** Starts a program, or shows why that's impossible. The function is stable, so that rows don't re-render. */
function useSwipeStart() {
  // The start function depends on the current obstacle, so it is built anew in each render. The
  // callback handed out never changes and looks up the newest version through a ref.
  const { toastMessageV2 } = useNotification();
  const { start } = useLaundryStart(showDashboard);
  const obstacle = useStartObstacle();
  // An obstacle ends the attempt with a message, and nothing is sent. Otherwise the origin tells
  // whether the started program was a favourite.
  const startNow = (program: ProgramListEntry) =>
    obstacle
      ? toastMessageV2('', { text: obstacle })
      : start(program, program.isFavorite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram);
  const latest = useRef(startNow);
  // This has no dependency list on purpose: it runs after every render, so a swipe never uses an
  // obstacle from an earlier one.
  useEffect(() => void (latest.current = startNow));
  return useCallback((program: ProgramListEntry) => latest.current(program), []);
}

/** The filtered programs. A press opens one; swipes start it, or add it to the favourites or remove it from them. */
export function CyclesList({ programs, quick }: { programs: readonly ProgramListEntry[]; quick: QuickFilters }) {
  const dispatch = useAppDispatch();
  const type = useAppSelector(getActiveApplianceType);
  const premium = useAppSelector(getPremiumPrograms);
  const featured = useAppSelector(getProgramsInEvidence);
  const sortLabel = useAppSelector((state) => getAllProgramsSort(state).label);
  const headerIsVisible = useAppSelector(filtersSlice.selectors.isHeaderVisible);
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  // The program whose favourite swipe is being handled. Undefined means that no dialog is open.
  const [swiped, setSwiped] = useState<ProgramListEntry>();
  const list = useRef<FlatList<ShownProgram>>(null);

  const { filtersCount, filters } = quick;
  const { washingType, quickFilter } = filters;
  const held = useWhileFocused(programs);
  // Memoised so that re-renders for other reasons, such as folding the title, keep the same array
  // and don't process all programs again.
  const shown = useMemo(() => processProgramList(held, type), [held, type]);
  // Passed to each row, so it has to stay the same function as long as its dependencies do. Only
  // premium programs are reported to the analytics before the page opens.
  const open = useCallback(
    (program: ProgramListEntry) => {
      if (premium.includes(program.key))
        mixpanelApplianceInteraction({ ctaType: MixpanelCtaTypes.OPEN_PREMIUM_PROGRAM, programKey: program.key });
      navigateToProgramDetail({ program, isOnlyWashing: washingType === WashingTypes.WASH, isFromList: true });
    },
    [navigateToProgramDetail, premium, washingType],
  );

  const startNow = useSwipeStart();

  // A new selection starts at the top. The title has to be shown along with it, as the list no
  // longer stands at an offset where it would be folded.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    dispatch(setIsHeaderVisible(true));
  }, [dispatch, washingType, quickFilter, filtersCount, sortLabel]);

  // Dispatches only when a limit is crossed in the direction that matters for the current state,
  // and not for each scroll event. A visible title folds at 121 but not at 120, and a folded one
  // returns at 19 but not at 20.
  function foldTitle({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    const isDue = headerIsVisible ? contentOffset.y > FOLDS_BELOW : contentOffset.y < UNFOLDS_ABOVE;
    if (isDue) dispatch(setIsHeaderVisible(!headerIsVisible));
  }

  // The shelf belongs to the untouched list only: a quick filter, a sort order or a single filter
  // empties it, and ProgramsInEvidence then draws nothing.
  const shelf = (
    featured?.isActive && !quickFilter && !sortLabel && filtersCount === 0 ? featured.programs : []
  ).flatMap(({ program: { key }, imagePath }) => {
    // Recommendations are matched with the rows by id, so a card opens the same processed entry as
    // its row. One that isn't among the rows is dropped.
    const program = shown.find((entry) => entryId(entry) === key);
    return program ? [{ program, imagePath }] : [];
  });
  // Clearing the program unmounts the dialog. Which dialog opens depends on favoriteId: with one
  // the favourite can be removed, without one the program is given a name and kept.
  const close = () => setSwiped(undefined);

  return (
    <>
      <FlatList<ShownProgram>
        ref={list}
        data={shown}
        keyExtractor={entryId}
        initialNumToRender={6}
        windowSize={5}
        onScroll={foldTitle}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: 10, paddingBottom: 40 }}
        ListHeaderComponent={<ProgramsInEvidence {...featured} programs={shelf} onOpen={open} />}
        ListEmptyComponent={<NothingLeft {...quick} />}
        renderItem={({ item }) => (
          <ProgramListItem
            item={item}
            isPremium={premium.includes(item.key)}
            showsWater={isDW(type)}
            onPress={open}
            action={startNow}
            onToggleFavorite={setSwiped}
          />
        )}
        testID="program-list"
      />
      {swiped?.favoriteId ? (
        <RemoveFavouriteDialog isVisible favoriteId={swiped.favoriteId} onClose={close} />
      ) : (
        swiped && <FavouriteNameDialog isVisible command={swiped} onClose={close} />
      )}
    </>
  );
}
