/** The address of an installation at the push service of its operating system. */
export interface DeviceToken {
  token: string;
  kind: 'ios' | 'android';
}
