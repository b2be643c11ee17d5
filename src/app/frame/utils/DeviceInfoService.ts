import { Service } from '@/app/core/Service';
import { device } from '@/platform/device/device';

/** What commands and enrollments tell the cloud about the phone. */
export class DeviceInfoService extends Service {
  static override readonly outlivesSession = true;
  /** The data are there from the start. */
  waitForReady = async () => {};
  getUniqueId = () => device.uniqueId;
  getDeviceId = () => device.deviceId;
  getModel = () => device.modelName;
}
