/** The weather at an appliance's location, in the format of the weather service. */
export interface WeatherForecast {
  list: readonly {
    /** A Unix time in seconds, like all times here. */
    dt: number;
    /** Kelvin. */
    main: { temp: number; humidity?: number };
    weather: readonly { id: number; main: string }[];
    /** The cloud cover in per cent. */
    clouds?: { all?: number };
    /** Metres per second. */
    wind?: { speed?: number };
  }[];
  city: { name: string; sunrise: number; sunset: number };
}
