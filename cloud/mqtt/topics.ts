/** The topics with messages of appliances, and of the broker about them. */
export const topics = {
  status: (macAddress: string) => `tresk/things/${macAddress}/event/appliancestatus/update`,
  executed: (macAddress: string) => `tresk/things/${macAddress}/command/executed`,
  camera: (macAddress: string) => `tresk/things/${macAddress}/event/presignedurl`,
  presence: (macAddress: string, isConnected: boolean) =>
    `$aws/events/presence/${isConnected ? 'connected' : 'disconnected'}/${macAddress}`,
};
