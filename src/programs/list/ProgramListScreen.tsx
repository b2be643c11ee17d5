/*
 * Puts together the program list of the open appliance and decides which of its parts are visible.
 * `useAppliancePrograms` supplies both the list and the function that refills it, which runs when
 * the unit name is known, on a reload and when a washing type is picked. A flag in the store swaps
 * the whole list for the search. Extra program data is requested only after the list is available,
 * and tutorials wait for the same moment.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { filtersSlice } from '@/app/frame/state/filtersSlice';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isWM } from '@/appliances/model/ApplianceType';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { modalsSlice } from '@/notifications/state/modalsSlice';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { ApplianceTutorialSwitch } from '@/screens/content/tutorials/components/ApplianceTutorialSwitch';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';
import { utilsSlice } from '@/services/state/utilsSlice';
import { programsSlice } from '../state/programsSlice';
import { CyclesList } from './components/CyclesList';
import { getTutorial } from './components/getTutorial';
import { ProgramsFilters } from './components/ProgramsFilters';
import { ProgramsSkeleton } from './components/ProgramsSkeleton';
import { SearchBarModal } from './components/SearchBarModal';
import { Title } from './components/Title';
import { useAppliancePrograms } from './hooks/useAppliancePrograms';
import { useProgramsStatus } from './hooks/useProgramsStatus';
import { useQuickFilters } from './hooks/useQuickFilters';
import { useReloadProgramList } from './hooks/useReloadProgramList';
import { useSetFirstUpdateProgramFilters } from './hooks/useSetFirstUpdateProgramFilters';

const { actions } = programsSlice;
const { setModal } = modalsSlice.actions;

/** All programs of the open appliance: to search, filter, sort and open. */
export function ProgramListScreen() {
  const dispatch = useAppDispatch();
  // The empty object keeps the destructuring from failing while there is no appliance.
  // `applianceType` and `unitName` are then undefined, which the effects below test for.
  const {
    macAddress,
    applianceTypeName: applianceType,
    brand = '',
    series = '',
    unitName,
  } = useApplianceRecord() ?? {};
  const isHeaderVisible = useAppSelector(filtersSlice.selectors.isHeaderVisible);
  // The search is open while this shared flag is set. It lives in the store and outlasts the
  // screen, so it has to be reset on leaving.
  const isSearching = useAppSelector(modalsSlice.selectors.getModalVisible);
  const isNewToFilters = useAppSelector(utilsSlice.selectors.getIsFirstUpdateProgramFilters);
  // Local state, so the tips are on offer again each time the screen is mounted.
  const [offersTips, setOffersTips] = useState(true);
  const isFocused = useIsFocused();
  const mayPoint = useAppSelector(mayShowTutorials);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  const { programList, setProgramFiltersAndList } = useAppliancePrograms();
  const quick = useQuickFilters();
  const page = useProgramsStatus();
  // A page without a status has neither loading nor an error to show, which is taken as the list
  // being there.
  const hasList = !page.status;

  useSetFirstUpdateProgramFilters(macAddress);
  // Wrapped so that nothing from the reload hook arrives as the argument, which is a washing type
  // in the call from the filters.
  useReloadProgramList(() => setProgramFiltersAndList());
  // Fills the list at the first render with a unit name and again when the name changes. The
  // function is a dependency too, so it must keep its identity between renders, or the effect
  // would run after each one.
  useEffect(() => {
    if (unitName) setProgramFiltersAndList();
  }, [unitName, setProgramFiltersAndList]);
  // Only the cleanup matters here: it closes the search on leaving the screen, and also when
  // `macAddress` changes, so that a search doesn't carry over to another appliance.
  useEffect(() => () => void dispatch(setModal(false)), [dispatch, macAddress]);

  // Requested once the list is there, as the response only refers to programs in it.
  useEffect(() => {
    // `macAddress` is a dependency although the requests don't use it: a switch to an appliance of
    // the same type, brand and series still asks again.
    if (!hasList || !applianceType) return;
    dispatch(actions.retrieveProgramsInEvidence({ applianceType, brand, series }));
    dispatch(actions.retrievePremiumPrograms());
  }, [dispatch, hasList, macAddress, applianceType, brand, series]);

  // Used twice, for showing the tutorial and for holding back the banner on a washing machine.
  // Once the tutorial counts as seen, both change together.
  const isNew = hasList && mayPoint && !isTutorialAlreadySeenByUser(TutorialTypeKeys.WashingPrograms);
  return (
    <>
      <PageFrame {...page} skeleton={<ProgramsSkeleton />} isScrollable={false}>
        {isSearching ? (
          <SearchBarModal onClose={() => dispatch(setModal(false))} />
        ) : (
          <Box flex={1}>
            <Title isVisible={isHeaderVisible} programsNumber={programList.length} />
            {/* It would move the rows that a washing machine's tips point at. */}
            {!(isNew && isWM(applianceType)) && <NewFeatureBanner page="PROGRAMS" />}
            <ProgramsFilters
              quick={quick}
              onWashingType={(washingType) => setProgramFiltersAndList(washingType)}
              onSearch={() => dispatch(setModal(true))}
            />
            <CyclesList programs={programList} quick={quick} />
            {getTutorial(offersTips && isNewToFilters && isFocused, setOffersTips)}
          </Box>
        )}
      </PageFrame>
      <ApplianceTutorialSwitch
        applianceType={applianceType}
        visible={isFocused && isNew && !isSearching}
        onDone={() => void completeTutorial(TutorialTypeKeys.WashingPrograms)}
      />
    </>
  );
}
