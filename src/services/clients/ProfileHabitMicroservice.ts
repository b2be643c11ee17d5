import { defer } from 'rxjs';
import { defineMicroservice, isDemoMode } from '../defineMicroservice';
import { profileHabitEndpoints, type HabitProfile } from '../model/profileHabitEndpoints';

const client = defineMicroservice({
  service: 'config',
  contentType: 'application/json;charset=utf-8',
  endpoints: profileHabitEndpoints,
});

export const ProfileHabitMicroservice = {
  ...client,
  saveProfileHabit: (profile: HabitProfile) =>
    defer(() => (isDemoMode() ? client.tryProfileHabit(profile) : client.saveProfileHabit(profile))),
};
