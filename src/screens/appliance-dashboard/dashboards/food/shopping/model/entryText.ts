import { numberText } from '@/app/core/units';
import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { PIECE, quantityText } from '../../model/quantityText';
import { shownName } from '../../model/shownName';

/** "Apples (6)", or "Peas (450 g)". */
export const entryText = ({ name, quantity = 1, unit }: ShoppingListItem) =>
  `${shownName(name)} (${unit && unit !== PIECE ? quantityText({ quantity, unit }) : numberText(quantity, 2)})`;
