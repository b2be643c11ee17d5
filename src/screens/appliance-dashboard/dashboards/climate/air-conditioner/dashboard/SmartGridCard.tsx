import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors as palette } from '@/_shared/design-system/model/legacyColors';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { SmartGridAC } from '@/generated/icons/airConditioner';
import { useNotification } from '@/notifications/useNotification';
import { ProviderType } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useScenario } from '../../../energy/scenarios/useScenario';
import { cardSmartGridSchedule } from '../../../laundry/model/smartGridTexts';
import { showToasts } from '../energyPlanNotices';
import { isInSmartGridWindow } from '../model/acSchedules';
import { ProgramsTab } from '../model/ProgramsTab';
import { getEnergyPlan } from '../state/acFacts';
import { getIsRunning } from '../state/unitFacts';
import type { AcStateProps } from './AcDashboardHeader';

/** Says that a plan is off once the cloud does. */
function useEndOfPlan(hasPlan: boolean) {
  const notices = useNotification();
  const hadPlan = useRef(hasPlan);
  const tell = useEffectEvent(() => showToasts('smart_grid', notices));
  useEffect(() => {
    if (hadPlan.current && !hasPlan) tell();
    hadPlan.current = hasPlan;
  }, [hasPlan]);
}

/** That the energy provider may start the unit, and whether it may do so now. */
export function SmartGridCard({ macAddress, state }: AcStateProps) {
  const dispatch = useAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  const plan = useAppSelector((store) => getEnergyPlan(store, macAddress));
  const isRunning = useAppSelector((store) => getIsRunning(store, macAddress));
  const linkedProvider = useAppSelector((store) => configSlice.selectors.getSmartSolar(store)?.providers?.[0]?.name);
  const isActive = useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now)));
  const provider = plan?.provider?.toUpperCase();
  const logo = useAssetAddress(`PARTNER.${provider}`);
  useEndOfPlan(!!plan);
  useScenario(macAddress);
  useEffect(() => {
    if (linkedProvider)
      dispatch(configSlice.actions.retrieveSmartGridOptions({ macAddress, provider: linkedProvider }));
  }, [dispatch, macAddress, linkedProvider, isRunning]);

  const isWorking = isActive && isRunning && state !== 'ERROR' && state !== 'NOT_CONNECTED';
  const shown = isWorking ? 'WORKING' : state;
  const card = plan && shown !== 'FAN' && shown !== 'SLEEPING' && cardSmartGridSchedule(shown, provider, isActive);
  if (!card) return null;

  const color = palette[card.color];
  const tabView = linkedProvider ? ProgramsTab.energyPlan : ProgramsTab.schedules;
  return (
    <Box
      accessibilityRole="button"
      onPress={() =>
        NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.AirConditionerPrograms, tabView })
      }
      backgroundColor={colors.kuv_sem_color_surface_containerLow}
      borderRadiusKey="kuv_sem_border_radius_lg"
      style={[styles.card, { borderColor: color }]}
      testID="smart-grid-card"
    >
      <IconMonochrome name={SmartGridAC} size="md" color={color} />
      <View style={styles.texts}>
        <Typography variant="body_md_bold" numberOfLines={1}>
          {translate(card.title)}
        </Typography>
        <Typography variant="body_sm_bold" numberOfLines={1} color={color}>
          {translate(card.status)}
        </Typography>
      </View>
      {!!logo && (
        <Image
          source={{ uri: logo }}
          resizeMode="contain"
          accessibilityLabel={provider}
          style={provider === ProviderType.IBERDROLA ? styles.wideLogo : styles.logo}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderWidth: 1 },
  texts: { flex: 1 },
  logo: { width: 56, height: 40 },
  wideLogo: { width: 88, height: 40 },
});
