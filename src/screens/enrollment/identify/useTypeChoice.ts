/*
 * Turns a tap on a type's tile into the start of its enrollment. The tap resets the collected data
 * in the store, sets the flags of the new flow and marks the tile, and a short while later
 * `leadOn` stores the rest and goes to the first page for that type. Accessories leave earlier,
 * straight from the tap, without the two timers. The timers are separate, because the mark has to
 * outlast the navigation.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { isCVC, isInverter, isTV } from '@/appliances/model/ApplianceType';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useTimer } from '../components/useTimer';
import { handleAccessoryFlow } from '../model/applianceTraits';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Delay before navigating, so that the selected tile is visible. */
const LEAD_ON_MS = 300;
const MARK_MS = 1000;

const { bleCheckBarrier } = easyEnrollSlice.actions;

/** Starts the enrollment flow for the chosen type. */
export function useTypeChoice() {
  const dispatch = useAppDispatch();
  const configurations = useAppSelector(configSlice.selectors.getApplianceConfigurations);
  const isChangeWifiOnly = useAppSelector(selectors.isChangeWifiOnly);
  const [selected, setSelected] = useState<string>();
  const leadingOn = useTimer();
  const mark = useTimer();

  function choose(type: string) {
    const sections = configurations?.[type]?.sections;
    // A configured value wins even if it is false, as `??` passes on only null and undefined. A
    // television with `quickPair_enabled: false` so gets the old flow, and one without the setting
    // gets the new one.
    const flowPatch3 = sections?.quickPair_enabled ?? isTV(type);
    const enrollmentUnderNorms = sections?.enroll_under_norms ?? false;
    // The reset comes first, so that it can't undo the flags set after it.
    dispatch(actions.resetEnrollmentData({}));
    dispatch(actions.setEnrollFlowStarted(true));
    dispatch(actions.setNewEnrollmentFlow(flowPatch3));
    setSelected(type);
    if (handleAccessoryFlow(type)) {
      dispatch(actions.setApplianceTypeName(type));
      return void dispatch(bleCheckBarrier({ navigation: 'BleRadarAccessory' }));
    }

    // Works with the type and the settings as they were at the tap. A configuration that arrives
    // during the delay doesn't change a flow that has begun.
    function leadOn() {
      dispatch(actions.setOldFlowPatch2(!flowPatch3));
      dispatch(actions.setEnrollUnderNorms(enrollmentUnderNorms));
      dispatch(actions.setApplianceTypeName(type));
      if (isTV(type)) {
        // Dummy values: a television is already on the home network, but the packet needs credentials.
        dispatch(actions.setCredentialsWifi({ wifiName: 'wifiName', pwd: 'pwd' }));
        dispatch(bleCheckBarrier());
      } else if (isInverter(type)) {
        NavigationService.navigate('AddDataTutorial', {
          showFindQrCode: true,
          confirmBack: false,
          activeApplianceType: type,
        });
      } else if (isCVC(type)) {
        NavigationService.navigate('EnrollmentCVC');
      } else {
        const applianceName = getApplianceName(type);
        const params = {
          idItem: type,
          applianceName,
          showWifiPrerequisites: false,
          flowPatch3,
          enrollmentUnderNorms,
          isChangeWifiOnly,
        };
        logger.log('[EnrollmentPrerequisites]', params, sections);
        NavigationService.navigate('EnrollmentPrerequisites', params);
      }
    }
    leadingOn.start(LEAD_ON_MS, leadOn);
    // Counted from the tap like the other timer, so the mark goes about 700 ms after the
    // navigation, and the tile isn't still selected when the user comes back.
    mark.start(MARK_MS, () => setSelected(undefined));
  }

  return { selected, choose };
}
