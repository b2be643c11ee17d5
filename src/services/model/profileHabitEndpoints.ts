import { endpoints, type Body } from './endpoint';
import type { HabitProfile } from './records/HabitProfile';
import { get, post } from './rows';

const aProfile = { holds: { payload: {} } };

export const profileHabitEndpoints = endpoints({
  retrieveProfileHabit: get<() => Body<HabitProfile>>('habits-profile', aProfile),
  saveProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile', aProfile),
  /** In the demo there is no session: the service only shows what it would keep. */
  tryProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile', {
    authenticate: false,
    apiKey: 'chatbot',
  }),
});
