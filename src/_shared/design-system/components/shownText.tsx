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

/** The children of a text component, with the markup of translated texts drawn. All else stays as it is written. */
export const shownText = (children: ReactNode): ReactNode =>
  Array.isArray(children) ? Children.map(children, drawn) : drawn(children);

/** The same without any markup, for a text that is cut, searched or read aloud. */
export function plainText(text: string) {
  const markup = markupOf(text);
  return markup ? wordsOf(markup) : text;
}
