/** Total no frost, static, frost free, low frost. */
export const RefrigeratorTechnology = { TNF: 'tnf', ST: 'st', FF: 'ff', LF: 'lf' } as const;
export type RefrigeratorTechnology = (typeof RefrigeratorTechnology)[keyof typeof RefrigeratorTechnology];

/** The refrigerator in which a drink is chilled. */
export interface DrinkOptionsRequest {
  /** The set temperature of the coldest zone. */
  celsius: number;
  technology: RefrigeratorTechnology;
}

export interface Drink {
  type: string;
  container: string;
  /** Millilitres. */
  capacity: number;
  /** The serving temperature in °C. */
  temperature: number;
}

/** All drinks that can be chilled there, with the minutes needed from room temperature. */
export interface DrinkOptions extends DrinkOptionsRequest {
  drinks: readonly (Drink & { minutes: number })[];
}
