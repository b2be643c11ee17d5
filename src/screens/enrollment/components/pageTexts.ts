import { translate } from '@/app/core/translate';

/** The title and the description under a common text key. */
export const pageTexts = (group: string, values?: Record<string, string>) => ({
  title: translate(`${group}.TITLE`, values),
  description: translate(`${group}.DESCRIPTION`, values),
});

export const button = (key: string, onPress: () => unknown) => ({
  label: translate(key),
  onPress: () => void onPress(),
});
