export type Particle = 'PM10' | 'PM25';
export type Pollen = 'birch' | 'grass' | 'olive' | 'ragweed';

/** Air quality indexes of particles, and pollen in grains per cubic metre. */
export type AirValues = Partial<Record<Particle | Pollen, number>>;

export interface AirDay {
  day: string;
  values?: AirValues;
}

/** The air outside an appliance's home. */
export interface AirQuality {
  livePollution?: { values?: Partial<Record<Particle, { aqi?: number | string }>> };
  livePollen?: { values?: Partial<Record<Pollen, { value_gpm?: number | string }>> };
  /** The previous days, the oldest first. */
  history?: readonly AirDay[];
  /** From tomorrow on. */
  forecast?: readonly AirDay[];
}

/** A reading. There can be several of the same day. */
export interface IndoorEntry {
  day: string;
  aqi_value: number | string;
}

export interface Allergen {
  allergyId: string;
  title: string;
  question: string;
  /** How strong the allergy is: 0 medium, 1 high. */
  val: number;
}

/** An empty object until the person has answered. */
export interface AllergicProfile {
  allergic?: boolean;
  pollens?: readonly Allergen[];
  originScreen?: string;
}
