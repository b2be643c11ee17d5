/** What the app tells the cloud about the phone that it runs on. */
export interface Device {
  /**
   * Constant for this installation. In a browser each tab has its own, or two tabs would disconnect each other from
   * MQTT.
   */
  uniqueId: string;
  modelName: string;
  deviceId: string;
  osVersion: string;
}
