/*
 * Holds the device picked from the search and, on request, starts a connection to it through the
 * enrollment state. The type passed on follows the picked device, so it can differ from the one in
 * that state.
 */
import { useState } from 'react';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isTV } from '@/appliances/model/ApplianceType';
import { typeOfName } from '../radio/model/bleProtocol';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

interface Device {
  id: string;
  localName?: string | null;
}

export function useConnectToBleDevice() {
  const dispatch = useAppDispatch();
  const enrollmentType = useAppSelector(selectors.getApplianceTypeName);
  const [selectedDevice, setSelectedDevice] = useState<Device>();
  // The type told by the device's name wins. The enrollment's type is used if nothing is selected
  // or the name tells no type; with neither, '' is sent on connecting.
  const selectedDeviceApplianceType = typeOfName(selectedDevice?.localName) ?? enrollmentType;

  function connectToSelectedDevice() {
    if (!selectedDevice) return;
    dispatch(actions.setBleRadarStatus(RadarType.CONNECTING));
    dispatch(actions.setDeviceId(selectedDevice.id));
    dispatch(
      actions.startBleFwConnection({
        deviceId: selectedDevice.id,
        applianceTypeName: selectedDeviceApplianceType ?? '',
      }),
    );
  }

  return {
    selectedDevice,
    setSelectedDevice,
    connectToSelectedDevice,
    selectedDeviceId: selectedDevice?.id,
    selectedDeviceApplianceType,
    isSelectedDeviceTv: isTV(selectedDeviceApplianceType),
  };
}
