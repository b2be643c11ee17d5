/** "1" or "2". */
type ZoneId = string;

declare module '@/app/core/Routes' {
  interface Routes {
    /** For a zone that is controlled by its rooms' thermostats. */
    ThermostatsStatus: { idZone: ZoneId };
    /** For a zone that is controlled as a whole. */
    HeatingModeZone: { idZone: ZoneId };
    /** For a room, or without `id` for the whole zone. `id` is the number of the room's thermostat. */
    ThermostatTempSelection: { idZone: ZoneId; id?: string };
    ThermostatDetails: { idZone: ZoneId; id?: string };
    ThermostatSchedule: { id: string };
  }
}
