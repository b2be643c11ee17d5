/*
 * Expands the result of `rangeOf` with `numbersOf`, so that the cases compare the numbers a person
 * can pick and not the shape of the range.
 */
import { expect, test } from 'vitest';
import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { ParameterDefinition } from './ApplianceCommands';
import { rangeOf } from './offers';

// The list with gaps is sorted and gets the step 62 - 60 = 2, so only its `values` can keep 64
// from being offered.
test.each<[string, ParameterDefinition | undefined, number[]]>([
  ['no definition', undefined, [60, 65, 70]],
  ['a range without a step', { typology: 'range', minimumValue: '65', maximumValue: '75' }, [65, 70, 75]],
  ['a range that isn’t called one', { minimumValue: '65', maximumValue: '75', incrementValue: '5' }, [65, 70, 75]],
  ['a list with gaps', { typology: 'enum', enumValues: ['62', '60', '75'] }, [60, 62, 75]],
  ['a fixed value', { typology: 'fixed', fixedValue: 65 }, [65]],
])('a wheel for hot water with %s offers only what exists', (_, definition, offered) => {
  expect(numbersOf(rangeOf({ min: 60, max: 70, step: 5 }, definition))).toEqual(offered);
});
