/*
 * Checks how marked texts are rendered, pressed and stripped. The first table runs `ht` on
 * registered sample texts, and `shown` reduces the resulting elements to strings, with marked
 * pieces as nested arrays. The link test presses the pieces of one text while navigation and
 * `Linking` are mocked. The last table calls `cleanText` directly and needs no registered texts.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Linking } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts, speak } from '@/app/core/translate';
import { ht, type HtOptions } from './ht';
import { cleanText } from './model/markup';

type Props = { children?: ReactNode; accessibilityRole?: string; onPress?: () => void };

/** What a screen shows, with the marked pieces in brackets. */
function shown(result: ReturnType<typeof ht>): unknown {
  // Null and plain strings pass through, so the table can tell them from an array of pieces.
  if (!Array.isArray(result)) return result;
  return result.map(({ props }: ReactElement) => {
    const { children } = props as Props;
    return isValidElement<Props>(children) ? [children.props.children] : children;
  });
}

const texts = {
  PLAIN: 'Plain',
  NOT_APPLICABLE: 'N/A',
  GROUPED: 'n/a',
  BOLD: '**{{time}}** left',
  ABOUT: 'About ~5 minutes',
  UNDERLINED: '*~2m*~ left',
  ACTION: 'Open **the** @@settings@@ or @@help',
  LINKS: '[Rules](https://kuv.example/rules) and [help](kuv://open/Help) and [this](javascript:alert(1))',
};

beforeEach(() => {
  // The shared prefix makes "T" a group of texts, which the row expecting null relies on.
  addTexts(Object.fromEntries(Object.entries(texts).map(([name, text]) => [`T.${name}`, text])));
  speak('en', {});
});

test.each<[key: string, options: HtOptions | undefined, result: unknown]>([
  ['T.PLAIN', { textTransform: 'uppercase' }, 'PLAIN'],
  ['T.GROUPED', { textTransform: 'uppercase' }, ' '],
  ['T.NOT_APPLICABLE', undefined, ' '],
  ['T', undefined, null],
  ['', undefined, ''],
  ['** *', undefined, ['', [' *']]],
  ['T.BOLD', { time: '0m' }, ['', ['0m'], ' left']],
  ['T.BOLD', { time: '0m', useMarkDown: false }, '0m left'],
  ['T.BOLD', { time: '[~@@*](x)' }, ['', ['[~@@*](x)'], ' left']],
  ['T.ABOUT', undefined, ['About ', ['5 minutes']]],
  ['T.UNDERLINED', undefined, ['', ['2m'], ' left']],
  ['T.ACTION', undefined, ['Open **the** ', ['settings'], ' or ', ['help']]],
  ['T.LINKS', undefined, ['', ['Rules'], ' and ', ['help'], ' and ', ['this'], ')']],
])('ht gives for %s %o', (key, options, result) => {
  expect(shown(ht(key, options))).toEqual(result);
});

// "Help" is opened as a screen. "rules" isn't one, so its whole address goes to `Linking`. The
// script target reaches neither mock.
test('a link opens a screen or a page, and nothing else', () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  for (const piece of ht('T.LINKS') as ReactElement<Props>[]) {
    const { children } = piece.props;
    if (isValidElement<Props>(children)) children.props.onPress?.();
  }
  expect(navigate.mock.calls).toEqual([['Help', { fromDeepLink: true }]]);
  expect(openURL.mock.calls).toEqual([['https://kuv.example/rules']]);
});

// Only pairs of markers are removed, so the lone asterisk of the last row stays. "*~" has to be
// stripped before "~": the other way round, "*~2m*~" would leave "*2m*".
test.each([
  ['**0m** left', '0m left'],
  ['~1m~ left', '1m left'],
  ['*~2m*~ left', '2m left'],
  ['@@3m@@ left', '3m left'],
  ['&%4m&% left', '4m left'],
  ['[link text](url)', 'link text'],
  [' Read **all** of [our rules](https://kuv.example/rules). ', 'Read all of our rules.'],
  ['lorem * ipsum', 'lorem * ipsum'],
])('cleanText makes of "%s" "%s"', (text, clean) => {
  expect(cleanText(text)).toBe(clean);
});
