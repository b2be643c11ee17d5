/** What the app tells the cloud about the phone that it runs on. */
export interface Device {
  /** The same for this installation; in a browser one per tab, or two tabs would throw each other out of MQTT. */
  uniqueId: string;
  modelName: string;
  deviceId: string;
  osVersion: string;
}
