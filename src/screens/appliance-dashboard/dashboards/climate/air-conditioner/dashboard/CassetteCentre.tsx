/*
 * Chooses what stands between the minus and plus buttons: an error icon, a planned temperature, a
 * fixed 10° C, an animation or the target temperature. The cases are tried in that order, so an
 * error, a schedule or ten degree heating wins over a change that is still waiting. For a
 * schedule, the temperature is looked up in the energy plan, the coming scenario and the
 * schedules.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { configSlice } from '@/services/configuration/state/configSlice';
import { isAtWork } from '../model/acState';
import { valuesOf } from '../model/AcValues';
import { getAnimations } from '../model/getAnimations';
import { statePresentation } from '../model/statePresentation';
import { getComingScenario, getNextGroupSchedule, getNextSchedule } from '../state/acFacts';
import type { AcStateProps } from '../model/acStates';
import { SetTemperature } from './TemperatureControls';

/**
 * The animation view is imported on demand, which keeps it out of the initial load of this module.
 */
const Animation = lazyPart(
  'CachedLottieView',
  async () => (await import('@/_shared/kuv-ui/components/animation/CachedLottieView')).CachedLottieView,
);

const USUAL_TEMPERATURE = '22';

/**
 * Finds the temperature the unit will start with. An energy plan comes first and falls back to the
 * set value, then to 22. Otherwise a scenario hides the schedules even if it has no parameters,
 * and the fallback is the set value, which may be undefined.
 */
function scheduledTemperature(store: AppState, macAddress: string, set: string | undefined, now: Date) {
  const planned = configSlice.selectors.getSmartGridPlan(store, macAddress)?.scheduledCommand;
  if (planned) return valuesOf(planned.setupStart?.parameters).tempSel || set || USUAL_TEMPERATURE;
  // In the order of the card below.
  const scenario = getComingScenario(store, macAddress, now);
  // A group schedule without a command gives way to the unit's own schedule, because ?? tests the
  // command and not the schedule.
  const next = scenario
    ? scenario.command?.parameters
    : (getNextGroupSchedule(store, macAddress, now)?.command ??
      getNextSchedule(store, macAddress, now)?.setupStart?.parameters);
  return valuesOf(next).tempSel || set;
}

/** The content between the minus and plus buttons of a commercial unit. */
export function CassetteCentre(props: AcStateProps & { value: string | undefined; isWaiting: boolean }) {
  const { macAddress, state, value, isWaiting } = props;
  const { animation, ignoresTemperature } = statePresentation[state];
  const now = new Date(usePresentMinute());
  // False in every other state, so the lookup is skipped there.
  const scheduled = useAppSelector(
    (store) => state === 'SCHEDULED' && scheduledTemperature(store, macAddress, value, now),
  );
  const uri = useAppSelector(
    (store) => animation && getAnimations(configSlice.selectors.getAssets(store))[animation].uri,
  );

  if (state === 'ERROR')
    return <IconMonochrome name="icon.cross.danger" size="md" colorKey="kuv_sem_color_state_error" />;
  if (state === 'SCHEDULED') {
    // The decimals are cut off, not rounded: '22.5' is shown as 22. Without a temperature only the
    // label remains.
    return (
      <>
        <Typography variant="body_sm_regular">{translate('AC.DASHBOARD.SET_AS')}:</Typography>
        {!!scheduled && <SetTemperature value={scheduled.split('.')[0]} isFaint />}
      </>
    );
  }
  if (state === 'TEN_DEGREE_HEATING') {
    return (
      <Box style={styles.disc} backgroundColorKey="kuv_sem_color_surface_containerLow">
        <Typography variant="body_md_bold">10° C</Typography>
      </Box>
    );
  }
  // Until the address of the animation is known, or if the state has none, the waiting temperature
  // below takes its place.
  if (isWaiting && uri) return <Animation source={{ uri }} style={styles.disc} />;
  return <SetTemperature value={value} isWaiting={isWaiting} isFaint={!isAtWork(state) || ignoresTemperature} />;
}

const styles = StyleSheet.create({
  disc: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
});
