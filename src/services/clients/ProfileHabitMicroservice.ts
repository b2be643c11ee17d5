/*
 * Builds the client for habit profiles, which uses the config service, and sends a profile to a
 * different endpoint in demo mode.
 */
import { defer } from 'rxjs';
import { defineMicroservice, isDemoMode } from '../defineMicroservice';
import { profileHabitEndpoints } from '../model/profileHabitEndpoints';
import type { HabitProfile } from '../model/records/HabitProfile';

const client = defineMicroservice({
  service: 'config',
  contentType: 'application/json;charset=utf-8',
  endpoints: profileHabitEndpoints,
});

export const ProfileHabitMicroservice = {
  ...client,
  // The mode is checked on subscription, not when the method is called.
  saveProfileHabit: (profile: HabitProfile) =>
    defer(() => (isDemoMode() ? client.tryProfileHabit(profile) : client.saveProfileHabit(profile))),
};
