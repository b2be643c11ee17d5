import type { Logic } from '@/app/core/Subsystem';
import { autoConnectWifi, startStandardEnrollment, wifiStatus } from './epics/accessPointEpics';
import { activateBle, bleSearch, bleStatus, cleanBle } from './epics/adapterEpics';
import { bleCheckBarrierEpic, checkGpsServiceEpic } from './epics/barrierEpics';
import { startBleFwLogging, startEnroll } from './epics/bluetoothRoadEpics';
import { releaseEpics } from './epics/releaseEpics';
import { easyEnrollSlice } from './state/easyEnrollSlice';
import { stdEnrollSlice } from './state/stdEnrollSlice';

const bluetooth = [
  activateBle,
  bleCheckBarrierEpic,
  bleSearch,
  bleStatus,
  cleanBle,
  startEnroll,
  startBleFwLogging,
  checkGpsServiceEpic,
];
const accessPoint = [autoConnectWifi, startStandardEnrollment, wifiStatus];

export const logic: Logic = {
  slices: [easyEnrollSlice, stdEnrollSlice],
  epics: [...bluetooth, ...accessPoint, ...releaseEpics],
};
