import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { isRemoteControlOn } from '@/appliances/model/phases/remoteControl';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { LoadingNote } from './components/LoadingNote';
import { ProgramList } from './components/ProgramList';
import { ReachNotes } from './components/ReachNotes';
import { StatusPanel } from './components/StatusPanel';
import { useSendCommand } from './components/useSendCommand';
import { startablePrograms } from './model/programFacts';

const { getAppliance, getCommandsOf, getStatusOf } = appliancesSlice.selectors;

/** The appliance whose dashboard is open is the active one, for as long as it is open. */
function useActiveAppliance() {
  const { macAddress = '' } = useKuvRoute<{ macAddress: string }>().params;
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    return () => void dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  }, [dispatch, macAddress]);
  return useAppSelector((state) => getAppliance(state, macAddress));
}

export function ApplianceDashboardScreen() {
  const { colors } = useDesignSystem().semanticTkn;
  const { top, bottom } = useSafeAreaInsets();
  const appliance = useActiveAppliance();
  const macAddress = appliance?.macAddress ?? '';
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const isLoading = useAppSelector((state) => loadersSlice.selectors.getLoader(state, 'retrieveCommands'));
  const isSending = useAppSelector((state) => loadersSlice.selectors.getLoader(state, 'sendCommand'));
  const [selected, setSelected] = useState<string>();
  const send = useSendCommand();

  if (!appliance) return null;

  const isOffline = !isContentsOnly(appliance) && appliance.connectionStatus?.category !== 'CONNECTED';
  const hasRemoteControl = isRemoteControlOn(appliance, phase, commands?.applianceModel?.attributes);
  const isBusy =
    isTransitional(phase) || Boolean(getAppliancePhase(phase, undefined, appliance.applianceTypeName).primaryButton);
  const programs = startablePrograms(commands?.startProgram);
  const program = programs.find(([name]) => name === selected)?.[1];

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
      <ScrollView contentContainerStyle={styles.content}>
        <ReachNotes macAddress={macAddress} isOffline={isOffline} isRemoteControlOn={hasRemoteControl} />
        <StatusPanel appliance={appliance} phase={phase} isOutOfReach={isOffline || !hasRemoteControl} />
        {!isBusy && programs.length > 0 && (
          <>
            <Typography variant="title_xs" headingLevel={2}>
              {translate('APPLIANCE_DASHBOARD.PROGRAMS')}
            </Typography>
            <ProgramList
              applianceType={appliance.applianceTypeName}
              programs={programs}
              selected={selected}
              onSelect={setSelected}
            />
          </>
        )}
        {!isBusy && isLoading && programs.length === 0 && <LoadingNote />}
      </ScrollView>
      {!isBusy && program && (
        <View
          style={[
            styles.footer,
            { paddingBottom: bottom + 16, backgroundColor: colors.kuv_sem_color_surface_containerLow },
          ]}
        >
          <Button.Action
            isFullWidth
            variant="primaryBrand"
            label={translate('APPLIANCE_DASHBOARD.START')}
            isDisabled={isOffline || !hasRemoteControl}
            isLoading={isSending}
            onPress={() => send('startProgram', program)}
            testID="start-program"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8, minHeight: 56 },
  title: { flex: 1 },
  content: { gap: 16, padding: 16, paddingBottom: 32, width: '100%', maxWidth: 640, alignSelf: 'center' },
  footer: { padding: 16 },
});
