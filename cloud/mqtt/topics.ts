/** Where appliances, and the broker about them, are heard. */
export const topics = {
  status: (macAddress: string) => `tresk/things/${macAddress}/event/appliancestatus/update`,
  executed: (macAddress: string) => `tresk/things/${macAddress}/command/executed`,
  camera: (macAddress: string) => `tresk/things/${macAddress}/event/presignedurl`,
  presence: (macAddress: string, isConnected: boolean) =>
    `$aws/events/presence/${isConnected ? 'connected' : 'disconnected'}/${macAddress}`,
};
