/** A room of a heat pump's zone, or a change to it. */
export interface Room {
  roomId: string;
  roomName?: string;
  category?: string;
  zone?: string;
}

export interface Zone {
  zoneId: string;
  zoneName?: string;
}
