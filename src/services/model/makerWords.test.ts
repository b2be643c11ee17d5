/*
 * Checks that `translator` replaces whole JSON strings in one pass: two names swap without being
 * translated back, while typed text with escaped quotes stays.
 */
import { expect, test } from 'vitest';
import { translator } from './makerWords';

test('names and values are replaced, what people have typed isn’t', () => {
  // Unescaped, the dots of the key would also match the underscores in `other`.
  const translate = translator({ steam: 'hasSteam', hasSteam: 'steam', 'PROGRAMS.OV.FAN': 'PROGRAMS.OV.HOT_AIR' });
  const sent = {
    steam: 1,
    hasSteam: { program: 'PROGRAMS.OV.FAN' },
    name: '"steam" or "steam',
    other: 'PROGRAMS_OV_FAN',
  };
  expect(JSON.parse(translate(JSON.stringify(sent)))).toEqual({
    hasSteam: 1,
    steam: { program: 'PROGRAMS.OV.HOT_AIR' },
    name: '"steam" or "steam',
    other: 'PROGRAMS_OV_FAN',
  });
});
