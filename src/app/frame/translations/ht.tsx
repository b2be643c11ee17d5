import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { asWritten, withoutMarkup } from '@/app/core/markedTexts';
import { drawMarkup } from './drawMarkup';
import { TranslationsService } from './TranslationsService';

export interface HtOptions {
  /** The style of bold pieces. */
  boldClass?: StyleProp<TextStyle>;
  textTransform?: 'lowercase' | 'uppercase' | 'capitalize';
  /** False returns plain text without markup characters. */
  useMarkDown?: boolean;
  count?: number;
  defaultValue?: string;
  /** The variables of the text. */
  [name: string]: unknown;
}

const transforms = {
  lowercase: (text: string) => text.toLocaleLowerCase(),
  uppercase: (text: string) => text.toLocaleUpperCase(),
  capitalize: (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase(),
};

/**
 * The text of a key with its variables, and with its markup rendered. An array of pieces has to be inside a text
 * element. Undefined when the key names a group of texts. The text components already render the markup of what
 * `translate` returns: use this only for pieces that are pressed or styled, and for contents of the cloud.
 */
export function ht(
  key: string,
  { boldClass, textTransform, useMarkDown = true, ...options }: HtOptions = {},
  onPress?: () => void,
  style?: StyleProp<TextStyle>,
): string | ReactElement[] | null {
  const variables = Object.entries(options).map(([name, value]) => [
    name,
    typeof value === 'string' && name !== 'defaultValue' ? withoutMarkup(value) : value,
  ]);
  const found = TranslationsService.translate(key, Object.fromEntries(variables) as Record<string, unknown>);
  if (found === undefined) return null;

  const text = textTransform ? transforms[textTransform](found) : found;
  if (!useMarkDown) return asWritten(text.replaceAll('**', ''));
  return drawMarkup(text, { boldClass, style, onPress });
}
