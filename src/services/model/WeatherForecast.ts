/** The weather where an appliance stands, in the words of the weather service. */
export interface WeatherForecast {
  list: readonly {
    /** Seconds, as all times here. */
    dt: number;
    /** Kelvin. */
    main: { temp: number; humidity?: number };
    weather: readonly { id: number; main: string }[];
  }[];
  city: { name: string; sunrise: number; sunset: number };
}
