import { Service } from '@/app/core/Service';
import { device } from '@/platform/device/device';

/** The data about the phone that is sent with commands and enrollments. */
export class DeviceInfoService extends Service {
  static override readonly outlivesSession = true;
  /** Resolves at once: the data needs no loading. */
  waitForReady = async () => {};
  getUniqueId = () => device.uniqueId;
  getDeviceId = () => device.deviceId;
  getModel = () => device.modelName;
}
