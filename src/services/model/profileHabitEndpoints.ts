import { endpoints, type Body } from './endpoint';
import type { HabitProfile } from './records/HabitProfile';
import { get, post } from './rows';

const aProfile = { holds: { payload: {} } };

export const profileHabitEndpoints = endpoints({
  retrieveProfileHabit: get<() => Body<HabitProfile>>('habits-profile', aProfile),
  saveProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile', aProfile),
  /** For the demo, which has no session: the service returns the profile without saving it. */
  tryProfileHabit: post<(profile: HabitProfile) => Body<HabitProfile>>('habits-profile', {
    authenticate: false,
    apiKey: 'chatbot',
  }),
});
