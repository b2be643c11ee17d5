import { Screen } from '@/app/core/Screen';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { notificationsRow } from '../../settings/model/generalRows';
import { light } from '../../settings/model/heldSettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';
import { probeSlice, type ProbeSettings } from './state/probeSlice';

const { actions, selectors } = probeSlice;

const oven: FamilySettings = { rows: () => [light], notices: [endOfCycle] };

const SP: FamilySettings<{ activeProbeSettings: ProbeSettings }> = {
  hasOwnNotificationsRow: true,
  select: (state, id) => ({ activeProbeSettings: selectors.getProbeSettingsOf(state, id) }),
  rows({ id, activeProbeSettings, dispatch }) {
    const { temperatureScale, keepScreenOn, probeInstructions } = activeProbeSettings;
    const change = (changed: Partial<ProbeSettings>) =>
      dispatch(actions.setProbeSettings({ id, settings: { ...activeProbeSettings, ...changed } }));
    return [
      {
        kind: 'link',
        title: 'ACCESSORY.PROBE_DASHBOARD_MORE_MENU.TEMPERATURE_SCALE',
        description: temperatureScale === 'celsius' ? 'APPLIANCE_SETTINGS.CELSIUS' : 'APPLIANCE_SETTINGS.FAHRENHEIT',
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
        isOn: probeInstructions,
        onChange: (isOn) => change({ probeInstructions: isOn }),
      },
    ];
  },
};

export const settings = { OV: oven, MW: oven, SP };
