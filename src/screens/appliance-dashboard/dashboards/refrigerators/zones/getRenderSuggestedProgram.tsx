import { translate } from '@/app/core/translate';
import { FoodItems } from '@/generated/icons/food';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { renderFoodIcon } from './renderFoodIcon';

const rowOf = (...names: string[]) =>
  [
    names.map((name) => translate(name)).join(' & '),
    names.length > 1 ? <FoodItems key="several" width={40} height={40} /> : renderFoodIcon(names[0]),
  ] as const;

/**
 * The two rows of a suggestion's card. If there are three categories, one row combines the first two or the last two.
 */
export function getRenderSuggestedProgram(
  categories: readonly Pick<FoodCategory, 'name'>[],
  groupsFirstTwo: boolean,
  first: string,
  second: string,
) {
  const third =
    categories.length > 2 ? categories.find(({ name }) => name !== first && name !== second)?.name : undefined;
  const names = third === undefined ? [first, second] : [first, second, third];
  const split = third !== undefined && groupsFirstTwo ? 2 : 1;
  const [firstRow, firstIcon] = rowOf(...names.slice(0, split));
  const [secondRow, secondIcon] = rowOf(...names.slice(split));
  return { firstRow, firstIcon, secondRow, secondIcon };
}
