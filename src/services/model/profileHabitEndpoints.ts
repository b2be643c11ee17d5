import { endpoints, type Body } from './endpoint';
import { get, post } from './rows';

/** When and where the person shops: a refrigerator cools ahead of it. */
export interface HabitProfile {
  enabled: boolean;
  automaticProactiveTemperature?: boolean;
  shoppingPlaces?: readonly unknown[];
  shoppingDays?: readonly unknown[];
}

export const profileHabitEndpoints = endpoints({
  retrieveProfileHabit: get<() => Body<HabitProfile>>('habits-profile'),
  saveProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile'),
  /** In the demo there is no session: the service only shows what it would keep. */
  tryProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile', {
    authenticate: false,
    apiKey: 'chatbot',
  }),
});
