/** Total no frost, static, frost free, low frost. */
export const RefrigeratorTechnology = { TNF: 'tnf', ST: 'st', FF: 'ff', LF: 'lf' } as const;
export type RefrigeratorTechnology = (typeof RefrigeratorTechnology)[keyof typeof RefrigeratorTechnology];

/** Where a drink is to be chilled. */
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
  /** Degrees Celsius at which it's to be drunk. */
  temperature: number;
}

/** Every drink that can be chilled there, with the minutes that it takes from room temperature. */
export interface DrinkOptions extends DrinkOptionsRequest {
  drinks: readonly (Drink & { minutes: number })[];
}
