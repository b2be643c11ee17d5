import { geolocalPermission, getDevicePosition } from '../devicePosition';

const checks = { geolocalPermission, getDevicePosition };

/** The device's position and the location permission. Neither function opens a permission dialog. */
export const useCheckGpsAndBle = () => checks;
