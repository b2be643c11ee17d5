/** The weather where an appliance stands, in the words of the weather service. */
export interface WeatherForecast {
  list: readonly {
    /** Seconds, as all times here. */
    dt: number;
    /** Kelvin. */
    main: { temp: number; humidity?: number };
    weather: readonly { id: number; main: string }[];
    /** The cover, in per cent. */
    clouds?: { all?: number };
    /** Metres a second. */
    wind?: { speed?: number };
  }[];
  city: { name: string; sunrise: number; sunset: number };
}
