export interface SuperMarketPlace {
  name: string;
  /** Also the name of its geofence. */
  place_id: string;
  coordinate: { latitude: number; longitude: number };
  /** A short address. */
  vicinity: string;
  /** The distance from the centre of the search, in metres. */
  distance: number;
}

export interface ShoppingDay {
  /** The key of the weekday's name. */
  name: string;
  morning: boolean;
  evening: boolean;
}

/** When and where the person shops. A refrigerator cools in advance of these times. */
export interface HabitProfile {
  enabled: boolean;
  automaticProactiveTemperature?: boolean;
  shoppingPlaces?: readonly SuperMarketPlace[];
  shoppingDays?: readonly ShoppingDay[];
}
