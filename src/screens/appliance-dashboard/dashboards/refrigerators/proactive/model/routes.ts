import type { NoParams } from '@/app/core/Routes';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';

export const ProfileHabitStep = { question_where: 0, question_when: 1, summary: 2, confirmation: 3 } as const;

export interface Choosing {
  /** Those that are chosen when the page opens. */
  markers?: readonly SuperMarketPlace[];
  /** Chooses a place, or takes the choice back. */
  onSelectSuperMarket: (place: SuperMarketPlace) => void;
}

interface HabitPage {
  openInfo?: boolean;
  openModalExit?: boolean;
  /** The person has saved, or has said that they want to leave. */
  hasQuit?: boolean;
}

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
    /** Its parameters go on to `MyPersonalTemperature`. */
    ProfileTemperaturePrivacy: { originScreen?: 'QuickSetModal' | 'MoreMenu' | 'SpecialFeatureMenu' };
    WebViewPolicy: { uri?: string };
    /** The screen tells its header the `step`; the header raises the others. */
    ProfileHabitRefrigerator: HabitPage & { step?: number };
    ProfileHabitQuestionTwoRefrigerator: HabitPage;
    SearchContainer: Choosing;
    MapsContainer: Choosing & {
      initialRegion: { latitude: number; longitude: number };
      places?: readonly SuperMarketPlace[];
    };
  }
}
