/** "1" or "2". */
type ZoneId = string;

declare module '@/app/core/Routes' {
  interface Routes {
    /** The rooms of a zone. */
    ThermostatsStatus: { idZone: ZoneId };
    HeatingModeZone: { idZone: ZoneId };
    /** Of one room, or of the whole zone. `id` is the number of the room's thermostat. */
    ThermostatTempSelection: { idZone: ZoneId; id?: string };
    ThermostatDetails: { idZone: ZoneId; id?: string };
    ThermostatSchedule: { id: string };
  }
}
