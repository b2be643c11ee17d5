import { getTranslatedText } from '@/app/core/translate';

/** Translates a text key. Anything else, or a key without a translation, is returned unchanged. */
export function newsText(keyOrText = '') {
  const text = getTranslatedText(keyOrText);
  return text === 'N/A' || !text.trim() ? keyOrText : text.replaceAll('**', '');
}
