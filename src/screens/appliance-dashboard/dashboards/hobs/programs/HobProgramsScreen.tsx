/*
 * Lists the hob's programs, filtered by tab, and leads from a chosen one to its start. The route
 * may carry a coil that was selected beforehand. It is handed to the start drawer and to the
 * manual program's page, and it also changes the order of the page, with the manual program moving
 * above the tabs. A chosen program passes the obstacles first, then the check for a second
 * cooking, and only then reaches the drawer.
 */
import { CommonActions, useIsFocused, useNavigation, useNavigationState } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { demoSlice } from '@/appliances/state/demoSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { useProgramsStatus } from '../useProgramsStatus';
import { programOf } from '../hobPayload';
import { placeKeyOf } from '../model/Hob';
import { MANUAL_PROGRAM } from '../model/HobProgram';
import { isRemoteActionable, programItems, type ProgramItem } from '../model/programItems';
import { takesCoil } from '../model/zoneAddress';
import { isBusy, zoneStatus } from '../model/zoneStatus';
import { useSecondCookingPopUp } from '../start/useSecondCookingPopUp';
import { useStartDrawer } from '../start/useStartDrawer';
import { useHobObstacle } from '../start/useStartObstacle';
import { getShadow } from '../state/hobFacts';
import { useHob } from '../state/useHob';
import { HOBTutorials, TutorialsType } from '../tutorials/HOBTutorials';
import { HobProgramRow } from './HobProgramRow';
import { ManualProgramBox } from './ManualProgramBox';
import { ProgramTabs, type ProgramTab } from './ProgramTabs';

export function HobProgramsScreen() {
  const { selectedCoil } = useKuvRoute<'HobPrograms'>().params;
  const hob = useHob();
  const isFocused = useIsFocused();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const obstacle = useHobObstacle();
  const tellReason = use(TellReasonContext);
  const { getSecondCookingPopUp } = useSecondCookingPopUp();
  const { open, drawer } = useStartDrawer({ preSelectedCoil: selectedCoil });
  const [tab, setTab] = useState<ProgramTab>('ALL');

  // As a tab the page stays mounted. The selected coil is kept when another page opens on top, but reset when the tab
  // changes. From a page on top that isn't noticed, so a coil that has begun to cook is reset too.
  const navigation = useNavigation();
  const isLeft = useNavigationState(({ routes, index }) => routes[index]?.name !== Screen.HobPrograms);
  // Without a selected coil this is false, so clearing the parameters below also ends the
  // condition that caused it.
  const isTaken = useAppSelector(
    (state) => !!selectedCoil && isBusy(zoneStatus(getShadow(state)?.parameters, selectedCoil)),
  );
  // If coil 2 is selected and begins to cook, `isTaken` becomes true and the parameters are
  // cleared. That makes it false again, and the next run of the effect does nothing. The action
  // goes through this page's own navigation object, so it applies to this route even if another
  // tab is focused.
  useEffect(() => {
    if (isLeft || isTaken)
      navigation.dispatch(CommonActions.setParams({ coilIndex: undefined, selectedCoil: undefined }));
  }, [isLeft, isTaken, navigation]);

  // The tab filters the finished items, so `items.length` is the count for the selected tab and
  // also decides whether the empty state appears.
  const items = programItems(hob.programs, favourites).filter(({ isFavorite }) => tab === 'ALL' || isFavorite);
  // Empty parameters test the hob itself, not a program. If its commands can't contain a coil, the
  // hob chooses the zone, and naming one here would promise something that the start can't keep.
  const place = selectedCoil && takesCoil({}, hob) ? translate(placeKeyOf(hob, selectedCoil)) : undefined;
  const tabs = <ProgramTabs selected={tab} count={items.length} onSelect={setTab} />;

  // Refuses with a reason or opens the start drawer. The command is built inside the callback, so
  // only when the check for a second cooking lets the start go on.
  function choose({ programName, program }: ProgramItem) {
    // An obstacle of the hob applies to every program and is told first. The second check is about
    // this program alone and is skipped in demo mode.
    const refusal = obstacle ?? (!isDemoMode && !isRemoteActionable(program) && translate('IH.OBSTACLES.AT_HOB_ONLY'));
    if (refusal) tellReason(refusal);
    else getSecondCookingPopUp(() => open(programOf(hob, programName)));
  }
  // The manual program has its own page instead of the drawer, so the selected coil has to travel
  // along as a route parameter.
  const openManual = () => NavigationService.navigate(Screen.HobManualProgram, { selectedCoil });

  return (
    <PageFrame title={translate('IH.TABS.PROGRAMS')} {...useProgramsStatus()}>
      <Box gap={12}>
        {!selectedCoil && tabs}
        {place && <Typography variant="body_md_bold">{translate('IH.PROGRAM_LIST.FOR_ZONE', { place })}</Typography>}
        {hob.programs?.[MANUAL_PROGRAM] && <ManualProgramBox onPress={() => getSecondCookingPopUp(openManual)} />}
        {!!selectedCoil && tabs}
        <Typography variant="body_sm_regular">{`${items.length} ${translate('IH.COMMON.PROGRAMS', { count: items.length })}`}</Typography>
        {items.map((item) => (
          <HobProgramRow key={item.programName} item={item} onPress={choose} />
        ))}
        {items.length === 0 && (
          <EmptyState
            variant="section"
            illustrationName="FAVOURITE"
            title={translate(`IH.PROGRAM_LIST.${tab}_EMPTY_TITLE`)}
            description={translate(`IH.PROGRAM_LIST.${tab}_EMPTY`)}
          />
        )}
      </Box>
      {drawer}
      <HOBTutorials type={TutorialsType.PROGRAMS} isVisible={isFocused} />
    </PageFrame>
  );
}
