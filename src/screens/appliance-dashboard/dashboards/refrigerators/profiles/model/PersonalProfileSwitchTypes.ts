/** A profile is chosen, and its temperatures are on or off. */
export const PersonalProfileSwitchTypes = { PROFILE: 'profile', PROFILE_TEMPERATURE: 'profile_temperature' } as const;
