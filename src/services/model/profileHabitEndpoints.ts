import { endpoints, type Body } from './endpoint';
import type { HabitProfile } from './records/HabitProfile';
import { get, post } from './rows';
import { maybe } from './shape';

/** Without a payload there is no profile. */
const aProfile = { version: 'v1', holds: { payload: maybe({}) } } as const;

export const profileHabitEndpoints = endpoints({
  retrieveProfileHabit: get<() => Partial<Body<HabitProfile>>>('habits-profile', aProfile),
  saveProfileHabit: post<(profile: HabitProfile) => Partial<Body<HabitProfile>>>('habits-profile', aProfile, {
    sets: true,
  }),
  /** For the demo, which has no session: the service returns the profile without saving it. */
  tryProfileHabit: post<(profile: HabitProfile) => Partial<Body<HabitProfile>>>('habits-profile', aProfile, {
    authenticate: false,
    apiKey: 'chatbot',
  }),
});
