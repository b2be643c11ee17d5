import { DeviceInfoService } from '@/app/frame/utils/DeviceInfoService';

const withNotch = new Set([
  'iPhone10,6',
  'iPhone11,2',
  'iPhone11,4',
  'iPhone11,6',
  'iPhone11,8',
  'iPhone12,1',
  'iPhone12,3',
  'iPhone12,5',
  'iPhone12,8',
  'iPhone13,1',
  'iPhone13,2',
  'iPhone13,3',
  'iPhone13,4',
  'iPhone14,2',
  'iPhone14,3',
  'iPhone14,4',
  'iPhone14,5',
  'iPhone15,2',
]);

/** For older style sheets. New ones read the safe area. */
export const hasIPhoneNotch = () => withNotch.has(DeviceInfoService.getInstance().getDeviceId());
