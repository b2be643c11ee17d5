/*
 * Keeps the Wi-Fi status for adding an appliance through its access point, null until one is set.
 * Of the actions, `setWifiStatus` is the one tied to a state field; those that connect or enroll
 * carry the wanted appliance as payload.
 */
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { WantedAppliance } from '../model/accessPoints';
import type { ConnectionStatusEnum } from '../model/ConnectionStatusEnum';

interface StdEnrollState {
  wifiStatus: ConnectionStatusEnum | null;
}

const initialState: StdEnrollState = { wifiStatus: null };

/** Adding an appliance through its own access point. */
export const stdEnrollSlice = defineSlice({
  name: 'stdEnroll',
  initialState,
  reducers: {
    initWifi: request(),
    setWifiStatus: settersOf<StdEnrollState>()('wifiStatus'),
    autoConnectWifi: request<WantedAppliance>(),
    startStandardEnrollment: request<WantedAppliance>(),
    startStandardEnrollmentPatch3: request<WantedAppliance>(),
  },
  selectors: { wifiStatus: (state) => state.wifiStatus },
});
