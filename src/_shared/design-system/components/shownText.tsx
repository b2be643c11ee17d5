import { Children, type ReactNode } from 'react';
import { Text } from 'react-native';
import { asWritten, markupOf } from '@/app/core/markedTexts';
import { cleanText } from '@/app/frame/translations/model/markup';
import { lazyPart } from './lazyPart';

const wordsOf = (markup: string) => asWritten(cleanText(markup));

const Marked = lazyPart<{ markup: string }>(
  'Marked',
  async () => {
    const { drawMarkup } = await import('@/app/frame/translations/drawMarkup');
    return ({ markup }) => <Text>{drawMarkup(markup)}</Text>;
  },
  ({ markup }) => <Text>{wordsOf(markup)}</Text>,
);

function drawn(child: ReactNode) {
  const markup = typeof child === 'string' && markupOf(child);
  return markup ? <Marked markup={markup} /> : child;
}

const isWords = (child: ReactNode): child is string | number =>
  typeof child !== 'object' && !(typeof child === 'string' && markupOf(child));

/**
 * The children of a text component, with the markup of translated texts rendered. Other texts are shown literally.
 *
 * A browser that translates the page replaces its text nodes. React only finds a text again that is the only child of its
 * element.
 */
export function shownText(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return drawn(children);
  const pieces = Children.toArray(children);
  if (pieces.every(isWords)) return pieces.join('');
  return Children.map(children, (child) => (isWords(child) ? <Text>{child}</Text> : drawn(child)));
}

/** The text without markup, to truncate it, search it or pass it to screen readers. */
export function plainText(text: string) {
  const markup = markupOf(text);
  return markup ? wordsOf(markup) : text;
}
