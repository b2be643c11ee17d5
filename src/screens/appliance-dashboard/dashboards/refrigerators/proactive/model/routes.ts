/*
 * Adds the proactive pages and their parameters to the app's `Routes`, so that navigation by name
 * is type-checked, and numbers the steps of the habit setup.
 */
import type { NoParams } from '@/app/core/Routes';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';

export const ProfileHabitStep = { question_where: 0, question_when: 1, summary: 2, confirmation: 3 } as const;

export interface Choosing {
  /** The initially selected places. */
  markers?: readonly SuperMarketPlace[];
  /** Selects or unselects a place. */
  onSelectSuperMarket: (place: SuperMarketPlace) => void;
}

/** Set by the header. */
interface HabitPage {
  openInfo?: boolean;
}

/**
 * The declaration merges with the existing interface, so it adds names without replacing those of
 * other features.
 */
declare module '@/app/core/Routes' {
  interface Routes {
    REFProactiveTemperatureSection: NoParams;
    ProactiveTemperatureSection: NoParams;
    ShoppingBasedTemperature: NoParams;
    WeatherBasedTemperature: NoParams;
    HabitsBasedTemperature: NoParams;
    ProactiveTemperaturePrivacy: NoParams;
    ProactiveTemperaturePermission: NoParams;
    WeatherPolicy: NoParams;
    WeatherPermission: NoParams;
    HabitsPolicy: NoParams;
    /** The parameters are passed on to `MyPersonalTemperature`. */
    ProfileTemperaturePrivacy: { originScreen?: 'QuickSetModal' | 'MoreMenu' | 'SpecialFeatureMenu' };
    WebViewPolicy: { uri?: string };
    ProfileHabitRefrigerator: HabitPage;
    ProfileHabitQuestionTwoRefrigerator: HabitPage;
    /**
     * The parameters contain a function, which can't be serialized: this page and the map can't be
     * restored from a saved navigation state.
     */
    SearchContainer: Choosing;
    MapsContainer: Choosing & {
      initialRegion: { latitude: number; longitude: number };
      places?: readonly SuperMarketPlace[];
    };
  }
}
