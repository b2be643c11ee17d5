import { getTranslatedText } from '@/app/core/translate';

/** The text of a key. What is no key, or has no text in this language, stands as it is. */
export function newsText(keyOrText = '') {
  const text = getTranslatedText(keyOrText);
  return text === 'N/A' || !text.trim() ? keyOrText : text.replaceAll('**', '');
}
