export interface Router {
  ssid: string;
  /** Empty for an open network. */
  password: string;
  /** In MHz. Appliances only support the 2.4 GHz band. */
  frequency: number;
  /** In dBm. */
  level: number;
}

/** The phone is connected to the first one. */
export const usualRouters: readonly Router[] = [
  { ssid: 'Home', password: 'Kitchen-2026', frequency: 2437, level: -48 },
  { ssid: 'Home 5G', password: 'Kitchen-2026', frequency: 5180, level: -55 },
  { ssid: 'Müller & Söhne', password: 'Grüße & 100% Küche', frequency: 2462, level: -67 },
  { ssid: 'Garden shed', password: 'Rhubarb-2026', frequency: 2412, level: -89 },
  { ssid: 'Corner café', password: '', frequency: 2412, level: -78 },
];
