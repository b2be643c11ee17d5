/*
 * Shows the page of one appliance: a header with its name, and below it the body registered for
 * its type in `dashboardBodies`, or else the general one. The general body reads phase and
 * commands from the store by the appliance's address. From these and the appliance's reach it
 * derives what is hidden and what is disabled. The selected program is kept there too, as it links
 * the list of programs to the start bar.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from '@/app/frame/navigation/goHome';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { MoreRows } from './components/MoreRows';
import { ProgramSection } from './components/ProgramSection';
import { ProgramsNote } from './components/ProgramsNote';
import { ReachNotes } from './components/ReachNotes';
import { SettingsPanel } from './components/SettingsPanel';
import { StartBar } from './components/StartBar';
import { StatusPanel } from './components/StatusPanel';
import { useReach } from './components/useReach';
import { settingsOf } from './model/applianceSettings';
import { dashboardBodies } from './model/dashboardBodies';
import { startablePrograms } from './model/programFacts';
import { canDrive } from './model/reach';
import { takes } from './model/takes';

const { getCommandProblemOf, getCommandsOf, getStatusOf } = appliancesSlice.selectors;

/** Until the dashboard has tabs, the one that is asked for opens as a page above it. */
function useAskedTab() {
  const asked = useKuvRoute<'ApplianceDashboardWithTab'>().params;
  useEffect(() => {
    // A screen name without a route is ignored. The effect depends on the params object, so an
    // ordinary render doesn't open the page again after the user has left it.
    if (asked.screen && hasRoute(asked.screen)) NavigationService.navigate(asked.screen, asked.params);
  }, [asked]);
}

/**
 * Goes home if there is nothing to go back to, and also if there is no navigation object yet.
 */
const leave = () => (NavigationService.getNavigation()?.canGoBack() ? NavigationService.goBack() : goHome());

/** What becomes of a command is told at the top, and who has sent it may be far below. */
function useScrollToNews(macAddress: string) {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const isUnderWay = useAppSelector((state) => isTransitional(getStatusOf(state, macAddress)));
  const problem = useAppSelector((state) => getCommandProblemOf(state, macAddress));
  // Runs when a command gets under way and when the problem changes. Once both are gone the effect
  // runs too, but leaves the scroll position alone.
  useEffect(() => {
    if (isUnderWay || problem) scrollView.current?.scrollTo({ y: 0 });
  }, [isUnderWay, problem]);
  return scrollView;
}

/** What any appliance can do, for the types that have no dashboard of their own. */
function GeneralDashboard({ appliance }: { appliance: ApplianceRecord }) {
  const { macAddress } = appliance;
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  // Only the name is kept. The program is looked up on each render, so it always belongs to the
  // current commands.
  const [selected, setSelected] = useState<string>();

  const type = appliance.applianceTypeName;
  const isOutOfReach = !canDrive(reach);
  // Busy means in transition, or, for types that take `stopProgram`, in a phase that offers a
  // primary button. Types without that command are busy only in transition. While busy, neither
  // the program list nor the start bar is shown, but the selection is kept and reappears
  // afterwards.
  const isBusy =
    isTransitional(phase) || (takes(type, 'stopProgram') && !!getAppliancePhase(phase, undefined, type).primaryButton);
  // Pairs of name and program. `commands` may still be undefined; `ProgramsNote` is then shown.
  const programs = startablePrograms(commands?.startProgram);
  // Undefined if nothing is selected or if the selected name is no longer offered. The start bar
  // disappears in both cases, so a program that isn't available can't be started from it.
  const program = programs.find(([name]) => name === selected);

  // The start bar is a sibling of the scroll view, not part of its content, and so stays in view
  // however far the page is scrolled.
  return (
    <>
      <ScrollView ref={scrollView} contentContainerStyle={styles.content}>
        <ReachNotes macAddress={macAddress} reach={reach} />
        <StatusPanel appliance={appliance} phase={phase} isOutOfReach={isOutOfReach} />
        <SettingsPanel settings={settingsOf(type, commands)} isDisabled={isOutOfReach} />
        {!isBusy && programs.length > 0 && (
          <ProgramSection applianceType={type} programs={programs} selected={selected} onSelect={setSelected} />
        )}
        {!commands && <ProgramsNote macAddress={macAddress} />}
        <MoreRows appliance={appliance} hasPrograms={programs.length > 0} />
      </ScrollView>
      {!isBusy && program && <StartBar programName={program[0]} program={program[1]} isDisabled={isOutOfReach} />}
    </>
  );
}

export function ApplianceDashboardScreen() {
  const { colors } = useDesignSystem().semanticTkn;
  // Becomes the top padding of the page, which keeps the header clear of the status bar or a
  // notch.
  const { top } = useSafeAreaInsets();
  // Called before the early return below, as hooks have to run on every render. A tab that is
  // asked for is thus opened even while there is no appliance record.
  useAskedTab();
  const appliance = useApplianceRecord();
  if (!appliance) return null;

  return (
    <View style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low, paddingTop: top }]}>
      <View style={styles.header}>
        <Button.Icon
          iconMonochromeName="icon.common.arrow-back"
          color={colors.kuv_sem_color_onSurface_primary}
          accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
          onPress={leave}
          testID="back"
        />
        <Typography variant="title_xs" headingLevel={1} numberOfLines={2} style={styles.title}>
          {getApplianceLabel(appliance)}
        </Typography>
      </View>
      <LazyEntryView
        point={dashboardBodies}
        for={appliance.applianceTypeName}
        props={{ macAddress: appliance.macAddress }}
        fallback={<GeneralDashboard appliance={appliance} />}
      />
    </View>
  );
}

/**
 * The content fills a narrow screen, and on a wide one stops at 640 and is centered. `flex: 1` on
 * the title leaves it the width beside the back button, where it can wrap to its two lines.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8, minHeight: 56 },
  title: { flex: 1 },
  content: { gap: 16, padding: 16, paddingBottom: 32, width: '100%', maxWidth: 640, alignSelf: 'center' },
});
