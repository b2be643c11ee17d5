/*
 * Describes the rows of a probe's settings: select gathers what they need from the state, and rows
 * turns it into links and switches. A switch dispatches its change into the probe's stored
 * settings, from which select then reads the new values.
 */
import { Screen } from '@/app/core/Screen';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { FamilySettings } from '../../../../settings/model/FamilySettings';
import { notificationsRow } from '../../../../settings/model/generalRows';
import type { ProbeSettings } from '../model/Probe';
import { HIDE_INSERT_PROBE_STEP } from '../model/promptKeys';
import { scaleNames } from '../model/temperatures';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';
import { getShowInsertProbeStep } from '../state/activeProbe';

const SP: FamilySettings<{ activeProbeSettings: ProbeSettings; showInsertProbeStep: boolean }> = {
  hasOwnNotificationsRow: true,
  // The settings are read by the probe's id, while showInsertProbeStep is one flag for all probes.
  select: (state, id) => ({
    activeProbeSettings: probeSelectors.getProbeSettingsOf(state, id),
    showInsertProbeStep: getShowInsertProbeStep(state),
  }),
  rows({ id, activeProbeSettings, showInsertProbeStep, dispatch }) {
    const { temperatureScale, keepScreenOn, probeInstructions } = activeProbeSettings;
    // setProbeSettings replaces the stored object, so a changed field has to be merged into the
    // current ones. For example, change({ keepScreenOn: true }) leaves temperatureScale as it is.
    const change = (changed: Partial<ProbeSettings>) =>
      dispatch(probeActions.setProbeSettings({ id, settings: { ...activeProbeSettings, ...changed } }));
    return [
      {
        kind: 'link',
        title: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.TEMPERATURE_SCALE',
        description: scaleNames[temperatureScale],
        route: Screen.TemperatureScale,
        params: { activeProbeId: id },
        inDemo: 'lateToast',
      },
      { ...notificationsRow, inDemo: 'lateToast' },
      {
        kind: 'appSwitch',
        title: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.KEEP_TITLE',
        description: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.KEEP_DESCRIPTION',
        isOn: keepScreenOn,
        onChange: (isOn) => change({ keepScreenOn: isOn }),
      },
      {
        kind: 'appSwitch',
        title: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.PROBE_INSTRUCTION_TITLE',
        description: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.PROBE_INSTRUCTION_DESCRIPTION',
        isOn: probeInstructions && showInsertProbeStep,
        // The switch shows as on only if both the setting and showInsertProbeStep are true, so
        // turning it on acts on both. Turning it off needs the setting alone, as isOn is false
        // then whatever the popup state says.
        onChange(isOn) {
          change({ probeInstructions: isOn });
          if (isOn) dispatch(popupsSlice.actions.showPopup(HIDE_INSERT_PROBE_STEP));
        },
      },
    ];
  },
};

export const settings = { SP };
