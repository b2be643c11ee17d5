import { nanoid } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { rangeOf } from '@/appliances/model/offers';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useSetting } from '@/appliances/hooks/useSetting';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { SetTemperature, TemperatureControls } from '../../dashboard/TemperatureControls';
import { mainParameters } from '../../model/acParameters';
import type { TemperatureChange } from '../../model/acStates';
import { statePresentation } from '../../model/statePresentation';
import { steppedTemperature } from '../../model/temperatureSteps';
import { getShownAcState } from '../../state/acFacts';
import { getFollowers } from '../state/groupFacts';
import type { GroupProps } from './GroupProps';

const { actions, selectors } = appliancesSlice;

/**
 * The target temperature of the members that follow the group. Members that run a program of their own aren't changed.
 */
export function GroupTemperature({ groupId, lead }: GroupProps) {
  const dispatch = useAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  const { value, state } = useSetting('tempSel', lead);
  const members = useAppSelector((store) => getFollowers(store).map(({ macAddress }) => macAddress), shallowEqual);
  const isIgnored = useAppSelector((store) => statePresentation[getShownAcState(store, lead)].ignoresTemperature);
  const definition = useAppSelector(
    (store) => selectors.getCommandsOf(store, lead)?.settings?.setParameters?.parameters?.tempSel,
  );
  if (isIgnored) return null;

  const range = rangeOf(mainParameters.TEMPERATURE.picker.range, definition);
  const next = (change: TemperatureChange) => steppedTemperature(numberOf(value), change, range);
  function step(change: TemperatureChange) {
    const wish = { id: nanoid(), macAddress: lead, name: 'tempSel', value: String(next(change)) };
    dispatch(actions.chooseSetting({ ...wish, group: { groupId, members } }));
  }
  const obstacleTo = (change: TemperatureChange) =>
    next(change) === undefined
      ? translate('AC.DASHBOARD.TEMPERATURE_LIMITS', { min: range.min, max: range.max })
      : undefined;

  return (
    <>
      <TemperatureControls onStep={step} obstacleTo={obstacleTo}>
        <SetTemperature value={value} isWaiting={state === 'waiting'} />
      </TemperatureControls>
      {state === 'failed' && (
        <Typography variant="body_sm_bold" color={colors.kuv_sem_color_state_onErrorContainer}>
          {translate('DS.SETTING.FAILED')}
        </Typography>
      )}
    </>
  );
}
