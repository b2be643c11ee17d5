import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { asWritten, withoutMarkup } from '@/app/core/markedTexts';
import { drawMarkup } from './drawMarkup';
import { TranslationsService } from './TranslationsService';

export interface HtOptions {
  /** Added to bold pieces. */
  boldClass?: StyleProp<TextStyle>;
  textTransform?: 'lowercase' | 'uppercase' | 'capitalize';
  /** False gives plain text, without the signs of bold pieces. */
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
 * The text of a key as it's shown: with its variables, and its markup drawn. A list of pieces belongs inside a text
 * element. Nothing when the key names a group of texts. The text components draw the markup of what `translate` gives
 * by themselves: this is for a span that is pressed or has a style of its own, and for contents of the cloud.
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
