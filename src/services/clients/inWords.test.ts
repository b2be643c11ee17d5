/*
 * Checks the translation of nested sample data.
 */
import { afterEach, expect, test } from 'vitest';
import { speak } from '@/app/core/translate';
import { inWords } from './inWords';

// The spoken language outlives a test, so it is reset.
afterEach(() => speak('en', {}));

test('sample data are translated, except keys and texts without a translation', () => {
  // 'PET.COAT' has a translation on purpose: the test fails if keys are translated.
  speak('de', { 'Winter coat': 'Wintermantel', 'Brush twice.': 'Bürste zweimal.', 'PET.COAT': 'Fell' });
  const coat = { name: 'Winter coat', category: 'PET.COAT', weight: 800, tags: ['Wool', null] };
  expect(inWords([coat, 'Brush twice.\n\nWash cold.'])).toEqual([
    { ...coat, name: 'Wintermantel' },
    'Bürste zweimal.\n\nWash cold.',
  ]);
});
