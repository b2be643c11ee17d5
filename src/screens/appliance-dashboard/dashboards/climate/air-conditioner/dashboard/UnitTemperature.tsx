/*
 * Draws the target temperature of one air conditioner with its step controls, and decides for each
 * direction whether a step may be taken. The current value and the definition of tempSel go into
 * stepsFrom, which gives the next value and the limit that stands in its way. Obstacles of the
 * unit's own come before that of an energy plan, and only the plan has a way around, which runs
 * the same step through despiteEnergyPlan.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { useActiveApplianceLastCommandsSent } from '@/programs/useActiveApplianceLastCommandsSent';
import { configSlice } from '@/services/configuration/state/configSlice';
import { despiteEnergyPlan } from '../energyPlanNotices';
import { isAtWork } from '../model/acState';
import type { AcStateProps, TemperatureChange } from '../model/acStates';
import { isTemperatureIgnored } from '../model/statePresentation';
import { isManualDefrostOn, stepsFrom } from '../model/temperatureSteps';
import { useAcUnit } from '../useAcUnit';
import { CassetteCentre } from './CassetteCentre';
import { SetTemperature, TemperatureControls } from './TemperatureControls';

/**
 * The target temperature's controls. A room unit hides them while the temperature has no effect; a commercial unit
 * always shows them.
 */
export function UnitTemperature({ macAddress, state }: AcStateProps) {
  const dispatch = useAppDispatch();
  const notify = useNotification();
  const temperature = useSetting('tempSel', macAddress);
  const definition = useAppSelector((store) => getSettingsSetParameters(store)?.parameters?.tempSel);
  const hasEnergyPlan = useAppSelector((store) => !!configSlice.selectors.getSmartGridPlan(store, macAddress));
  const isDefrosting = isManualDefrostOn(useActiveApplianceLastCommandsSent());
  const isCassette = useAcUnit(macAddress).installationType === 'CAC';
  const machMode = useParameter('machMode', macAddress);

  const counts = isAtWork(state) && !isTemperatureIgnored(state, machMode);
  // The hooks are all called above this return, because React needs the same hooks at each render.
  // A cassette stays visible while counts is false, so step and ownObstacleTo have to test counts
  // again.
  if (isCassette ? state === 'NOT_CONNECTED' : !counts) return null;

  const { next, limitTo } = stepsFrom(temperature.value, definition);
  function step(change: TemperatureChange) {
    const value = next(change);
    // At the end of the range next gives undefined, and then nothing is chosen.
    if (counts && value !== undefined) temperature.choose(value);
  }
  /** Apart from an energy plan, which may be ended for a change. */
  function ownObstacleTo(change: TemperatureChange) {
    if (state === 'ERROR') return translate('GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR');
    if (!counts)
      return translate(isAtWork(state) ? 'AC.PROGRAM_DETAIL.SET_BY_PROGRAM' : 'AC.DASHBOARD.SWITCH_ON_FIRST');
    return limitTo(change);
  }
  // Undefined without a plan, so no obstacle is left and wayAround offers nothing. With a plan, a
  // step that has no obstacle of its own is held back by this text, but gets a way around.
  const byPlan = hasEnergyPlan ? translate('AC.DASHBOARD.SET_BY_ENERGY_PLAN') : undefined;
  const changeEnergyPlan = (change: TemperatureChange) =>
    dispatch(despiteEnergyPlan(macAddress, 'change', notify, () => step(change)));

  const shown = { value: temperature.value, isWaiting: temperature.state === 'waiting' };
  return (
    <TemperatureControls
      onStep={step}
      obstacleTo={(change) => ownObstacleTo(change) ?? byPlan}
      wayAround={(change) => (byPlan && !ownObstacleTo(change) ? () => changeEnergyPlan(change) : undefined)}
      isPale={isDefrosting && !isCassette}
      hasFailed={temperature.state === 'failed'}
    >
      {isCassette ? <CassetteCentre macAddress={macAddress} state={state} {...shown} /> : <SetTemperature {...shown} />}
    </TemperatureControls>
  );
}
