/*
 * Picks the picture for a survey option in one of two ways. Wines, countries and foods derive it
 * from the option's ID, while chocolates, coffees and teas look up an icon by the option's text
 * key. The colour is applied to those icons alone.
 */
import type { ComponentType } from 'react';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import {
  TasteBlackTea,
  TasteCappuccino,
  TasteDarkChocolate,
  TasteEspresso,
  TasteFruitChocolate,
  TasteFruitTea,
  TasteGreenTea,
  TasteHerbalTea,
  TasteLatte,
  TasteMilkChocolate,
  TasteNoChocolate,
  TasteNoCoffee,
  TasteNoTea,
  TasteNutChocolate,
  TasteWhiteChocolate,
} from '@/generated/icons/taste';
import type { IconProps } from '@/media/icons/model/IconData';
import { Bottle } from '../../components/Bottle';
import { Flag } from '../../components/Flag';
import { foodAddress } from '../../components/model/foods';
import type { TasteField } from '../model/survey';

/**
 * The height of a bottle, the width of a flag and both sides of an icon. Food pictures have their
 * own height of 64.
 */
const SIZE = 48;

/** By the option's text key. */
const drawings: Readonly<Record<string, ComponentType<IconProps> | undefined>> = {
  'WC.TASTE.CHOCO_TYPE.DARK': TasteDarkChocolate,
  'WC.TASTE.CHOCO_TYPE.MILK': TasteMilkChocolate,
  'WC.TASTE.CHOCO_TYPE.WHITE': TasteWhiteChocolate,
  'WC.TASTE.CHOCO_TYPE.NUT': TasteNutChocolate,
  'WC.TASTE.CHOCO_TYPE.FRUIT': TasteFruitChocolate,
  'WC.TASTE.CHOCO_TYPE.NO_CHOCOLATE': TasteNoChocolate,
  'WC.TASTE.COFFEE.ESPRESSO': TasteEspresso,
  'WC.TASTE.COFFEE.CAPPUCCINO': TasteCappuccino,
  'WC.TASTE.COFFEE.LATTE': TasteLatte,
  'WC.TASTE.COFFEE.NO_COFFEE': TasteNoCoffee,
  'WC.TASTE.TEA.BLACK': TasteBlackTea,
  'WC.TASTE.TEA.GREEN': TasteGreenTea,
  'WC.TASTE.TEA.HERBAL': TasteHerbalTea,
  'WC.TASTE.TEA.FRUIT': TasteFruitTea,
  'WC.TASTE.TEA.NO_TEA': TasteNoTea,
};

interface TasteDrawingProps {
  field: TasteField;
  option: { id: string; value: string };
  color: string;
}

/** The drawing for an option of the survey. */
export function TasteDrawing({ field, option: { id, value }, color }: TasteDrawingProps) {
  // The fields with pictures by ID have to return before the lookup, because their text keys
  // aren't in `drawings`.
  if (field === 'wines') return <Bottle type={id} height={SIZE} />;
  if (field === 'countries') return <Flag country={id} width={SIZE} />;
  if (field === 'foods') return <Picture source={{ uri: foodAddress(id) }} height={64} borderRadius={8} />;
  // For example, the tea option with the ID GREEN has the key WC.TASTE.TEA.GREEN, which gives
  // TasteGreenTea. A new chocolate, coffee or tea needs an entry in the table, or else its card
  // has no drawing.
  const Drawing = drawings[value];
  return Drawing && <Drawing width={SIZE} height={SIZE} color={color} />;
}
