import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { LoadingNote } from './components/LoadingNote';
import { MoreRows } from './components/MoreRows';
import { ProgramSection } from './components/ProgramSection';
import { ReachNotes } from './components/ReachNotes';
import { SettingsPanel } from './components/SettingsPanel';
import { StartBar } from './components/StartBar';
import { StatusPanel } from './components/StatusPanel';
import { useReach } from './components/useReach';
import { settingsOf } from './model/applianceSettings';
import { startablePrograms } from './model/programFacts';
import { canDrive } from './model/reach';
import { takes } from './model/takes';

const { getAppliance, getCommandProblemOf, getCommandsOf, getStatusOf, isListLoaded } = appliancesSlice.selectors;

/** The appliance whose dashboard is open is the active one, for as long as it is open. */
function useActiveAppliance() {
  const { macAddress = '' } = useKuvRoute<{ macAddress: string }>().params;
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    return () => void dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  }, [dispatch, macAddress]);

  // It may have been removed, here or by somebody else.
  const isGone = useAppSelector((state) => isListLoaded(state) && !getAppliance(state, macAddress));
  useEffect(() => {
    if (isGone) NavigationService.popToFirsOrLastOccurrence(CoreScreen.MyAppliances);
  }, [isGone]);
  return useAppSelector((state) => getAppliance(state, macAddress));
}

/** What becomes of a command is told at the top, and who has sent it may be far below. */
function useScrollToNews(macAddress: string) {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const isUnderWay = useAppSelector((state) => isTransitional(getStatusOf(state, macAddress)));
  const problem = useAppSelector((state) => getCommandProblemOf(state, macAddress));
  useEffect(() => {
    if (isUnderWay || problem) scrollView.current?.scrollTo({ y: 0 });
  }, [isUnderWay, problem]);
  return scrollView;
}

export function ApplianceDashboardScreen() {
  const { colors } = useDesignSystem().semanticTkn;
  const { top } = useSafeAreaInsets();
  const appliance = useActiveAppliance();
  const macAddress = appliance?.macAddress ?? '';
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const isLoading = useAppSelector((state) => loadersSlice.selectors.getLoader(state, 'retrieveCommands'));
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  const [selected, setSelected] = useState<string>();

  if (!appliance) return null;

  const type = appliance.applianceTypeName;
  const isOutOfReach = !canDrive(reach);
  const isBusy =
    isTransitional(phase) || (takes(type, 'stopProgram') && !!getAppliancePhase(phase, undefined, type).primaryButton);
  const programs = startablePrograms(commands?.startProgram);
  const program = programs.find(([name]) => name === selected);

  return (
    <View style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low, paddingTop: top }]}>
      <View style={styles.header}>
        <Button.Icon
          iconMonochromeName="icon.common.arrow-back"
          accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
          onPress={NavigationService.goBack}
          testID="back"
        />
        <Typography variant="title_xs" headingLevel={1} numberOfLines={2} style={styles.title}>
          {getApplianceLabel(appliance)}
        </Typography>
      </View>
      <ScrollView ref={scrollView} contentContainerStyle={styles.content}>
        <ReachNotes macAddress={macAddress} reach={reach} />
        <StatusPanel appliance={appliance} phase={phase} isOutOfReach={isOutOfReach} />
        <SettingsPanel settings={settingsOf(type, commands)} isDisabled={isOutOfReach} />
        {!isBusy && programs.length > 0 && (
          <ProgramSection applianceType={type} programs={programs} selected={selected} onSelect={setSelected} />
        )}
        {!isBusy && isLoading && programs.length === 0 && <LoadingNote />}
        <MoreRows appliance={appliance} hasPrograms={programs.length > 0} />
      </ScrollView>
      {!isBusy && program && <StartBar programName={program[0]} program={program[1]} isDisabled={isOutOfReach} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8, minHeight: 56 },
  title: { flex: 1 },
  content: { gap: 16, padding: 16, paddingBottom: 32, width: '100%', maxWidth: 640, alignSelf: 'center' },
});
