/*
 * Lets the user switch cooking with a probe on or off and pick the probe. The switch, the picked
 * id and the message are local state, and only confirming writes the result to the oven camera
 * slice and then goes back. The probe in effect is worked out on each render from the oven's
 * current probe list, so it follows probes that come and go. When the recipe, a probe and a target
 * temperature are all known, the page also offers a direct start.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { DynamicCard } from '@/_shared/kuv-ui/components/kit/DynamicCard';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../../model/getProbeInfoList';
import { DynamicCardWrapper } from '../../probe/selection/DynamicCardWrapper';
import { NumberedList } from '../../probe/selection/NumberedList';
import { probeRowOf } from '../../probe/selection/probeRowOf';
import { RadioWithInformationList } from '../../probe/selection/RadioWithInformationList';
import { ToastMessage } from '../../probe/selection/ToastMessage';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { StartWithProbe } from './StartWithProbe';
import { useRecognisedRecipe } from './useRecognisedRecipe';

const TEXTS = 'OV.TOLVITASTE.PROBE';
/**
 * Bottom offset of the toast, so that it doesn't cover the confirm button.
 */
const ABOVE_BUTTON = 88;

/** Chooses whether a recognised dish is cooked with a probe, and with which one. */
export function TolvitasteProbeSelection() {
  const dispatch = useAppDispatch();
  // The page may be opened without params, so each of these can be undefined.
  const { selectedProbe, idRef, targetTemperature } = useKuvRoute<'TolvitasteProbeSelection'>().params ?? {};
  const recognised = useRecognisedRecipe(idRef);
  const probes = getProbeInfoList(useAppSelector(getActiveApplianceLastShadowParameters)).map(probeRowOf);
  const [isOn, setIsOn] = useState(true);
  // The id is turned into a string because it's compared with the row ids by strict equality.
  const [chosenId, setChosenId] = useState(selectedProbe ? String(selectedProbe.idProbe) : undefined);
  const [message, setMessage] = useState<string>();

  // Disabled probes stay in the list on the page but can't become the probe in effect.
  const usable = probes.filter(({ disabledReason }) => !disabledReason);
  // With usable ids 3 and 7 and 7 chosen, this is 7. Once 7 becomes disabled it falls back to 3,
  // and with no usable probe or the switch off it's undefined.
  const idProbe = isOn ? (usable.find(({ id }) => id === chosenId) ?? usable[0])?.id : undefined;

  function confirm() {
    // Without a usable probe, the first row's reason explains why. An empty list has no row, so
    // the general text is used.
    if (isOn && !idProbe) return setMessage(probes[0]?.disabledReason ?? translate('COOKING_DETAIL.PROBE_GONE'));
    // Gets here without an id only when the switch is off, which is stored as false and not as an
    // object without a probe.
    dispatch(ovenCameraSlice.actions.setTolvitasteWithProbe(idProbe ? { idProbe } : false));
    NavigationService.goBack();
  }

  return (
    <Box flex={1}>
      <PageFrame
        title={translate('OV.PROGRAM_DETAIL.PROBE')}
        buttons={{
          buttonPrimary: { label: translate('GLOBALS.GENERAL.CONFIRM'), onPress: confirm, testID: 'confirm-probe' },
        }}
      >
        <Box gap={12}>
          <DynamicCardWrapper bottomDescription={translate(`${TEXTS}.WHY`)}>
            <DynamicCard title={translate(`${TEXTS}.USE`)} switchDefaultValue={isOn} onSwitchHandler={setIsOn} />
          </DynamicCardWrapper>
          {isOn && probes.length > 0 && (
            <RadioWithInformationList items={probes} selectedId={idProbe} onSelect={setChosenId} />
          )}
          {isOn && probes.length === 0 && (
            <DynamicCard
              title={translate(`${TEXTS}.NONE`)}
              description={translate(`${TEXTS}.NONE_DESCRIPTION`)}
              onNavigationHandler={() => NavigationService.navigate('ProbeTroubleshooting')}
            />
          )}
          {isOn && (
            <NumberedList
              title={translate(`${TEXTS}.HOW`)}
              numberedListData={[1, 2, 3].map((step) => translate(`${TEXTS}.STEP_${step}`))}
            />
          )}
          {recognised && !!idProbe && !!targetTemperature && (
            <StartWithProbe {...recognised} idProbe={idProbe} target={targetTemperature} />
          )}
        </Box>
      </PageFrame>
      <ToastMessage
        message={idProbe ? undefined : message}
        onClose={() => setMessage(undefined)}
        bottom={ABOVE_BUTTON}
      />
    </Box>
  );
}
