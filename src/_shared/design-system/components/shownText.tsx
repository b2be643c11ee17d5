import { Children, type ReactNode } from 'react';
import { asWritten, markupOf } from '@/app/core/markedTexts';
import { cleanText } from '@/app/frame/translations/model/markup';
import { lazyPart } from './lazyPart';

const wordsOf = (markup: string) => asWritten(cleanText(markup));

const Marked = lazyPart<{ markup: string }>(
  'Marked',
  async () => {
    const { drawMarkup } = await import('@/app/frame/translations/drawMarkup');
    return ({ markup }) => drawMarkup(markup);
  },
  ({ markup }) => wordsOf(markup),
);

function drawn(child: ReactNode) {
  const markup = typeof child === 'string' && markupOf(child);
  return markup ? <Marked markup={markup} /> : child;
}

/** The children of a text component, with the markup of translated texts rendered. Other texts are shown literally. */
export const shownText = (children: ReactNode): ReactNode =>
  Array.isArray(children) ? Children.map(children, drawn) : drawn(children);

/** The text without markup, to truncate it, search it or pass it to screen readers. */
export function plainText(text: string) {
  const markup = markupOf(text);
  return markup ? wordsOf(markup) : text;
}
