/** Why an appliance couldn't join the home's network. */
export const FwErrors = {
  WRONG_PWD_WIFI: 'WRONG_PWD_WIFI',
  SSID_NOT_FOUND: 'SSID_NOT_FOUND',
  ROUTER_TIMEOUT: 'ROUTER_TIMEOUT',
  IP_TIMEOUT: 'IP_TIMEOUT',
  IP_LOST: 'IP_LOST',
  RSSI_TRESHOLD: 'RSSI_TRESHOLD',
  DISCONNECTION: 'DISCONNECTION',
  AWS: 'AWS',
} as const;
export type FwErrors = (typeof FwErrors)[keyof typeof FwErrors];

/** The firmware's error codes. */
export const fwErrorCodes: Record<FwErrors, number> = {
  WRONG_PWD_WIFI: 2,
  SSID_NOT_FOUND: 8,
  ROUTER_TIMEOUT: 9,
  IP_TIMEOUT: 10,
  IP_LOST: 11,
  RSSI_TRESHOLD: 12,
  DISCONNECTION: 13,
  AWS: 14,
};

export const fwErrorOf = (code: unknown) => Object.values(FwErrors).find((name) => fwErrorCodes[name] === Number(code));
