import type { ConfigEntry } from './Configuration';

type Entries = readonly ConfigEntry[] | undefined;

/** Whether the feedback survey exists in this language. */
export const getIsCurrentLanguageSupported = (entries: Entries, languageTag: string): boolean =>
  entries?.some(({ key }) => key === languageTag) ?? false;

export const getIsCurrentLanguageSupportedForActiveFeedback = (entries: Entries, languageTag: string): boolean =>
  entries?.some(({ key, value }) => key === languageTag && value === 'true') ?? false;

/** The id of the language's survey form. */
export const getFeedbackFormId = (entries: Entries, languageTag: string): string | null =>
  entries?.find(({ key, value }) => key === languageTag && value)?.value ?? null;
