import { expect, test } from 'vitest';
import { changedVariables } from './assumptions/changedVariables';
import { variables } from './checkTranslations.mjs';
import { readTexts } from './generate/texts.mjs';
import { keptTexts } from '@/app/frame/translations/model/keptTexts';

test("texts of the maker's with other variables are named, unless the app keeps its own", async () => {
  const filled = readTexts('.').filter(
    ({ language, key, text }) => language === 'en' && variables(text).size > 0 && !/\.(zero|one)$/.test(key),
  );
  const kept = filled.find(({ key }) => keptTexts.has(key))!;
  const usual = filled.find(({ key }) => !keptTexts.has(key))!;
  const file = { [kept.key]: 'Nothing', [usual.key]: 'Ready at {{hour}}', MAKER: { ONLY: '{{hour}}' } };

  expect(await changedVariables(file)).toEqual([expect.stringContaining(`${usual.key}: {{hour}}; `)]);
  expect(await changedVariables({ [usual.key]: `Anders: ${usual.text}` })).toEqual([]);
});
