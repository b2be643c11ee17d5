import type {
  FoodCatalogueItem,
  FoodList,
  FoodListItem,
  ShoppingListItem,
  SmartInventoryItem,
} from '@/services/model/records/foodRecords';
import { isDefaultTag } from '../../model/DefaultTag';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';
import { foodName } from './foodName';

/** The food form's state. Here `preservationType` is the id of a food list. */
export type FoodForm = Partial<SmartInventoryItem> & { isDatePrefilled?: boolean };

/** The refrigerator's data that the editor needs. */
export interface Refrigerator {
  foodListsRefrigerator: readonly FoodList[];
  foodItemsRefrigerator: readonly FoodCatalogueItem[];
  /** The temperature of a convertible cabinet, which decides whether it's a fridge or a freezer. */
  convertibleDegrees?: number;
  /** It has no fridge. */
  isFreezer?: boolean;
}

const idOf = ({ foodListsRefrigerator }: Refrigerator, type: FoodList['type']) =>
  String(foodListsRefrigerator.find((list) => list.type === type)?.id ?? type);

export const listOf = ({ foodListsRefrigerator }: Refrigerator, { preservationType }: FoodForm) =>
  foodListsRefrigerator.find(({ id }) => String(id) === preservationType);

const foodNamed = ({ foodItemsRefrigerator }: Refrigerator, name?: string) =>
  foodItemsRefrigerator.find((food) => food.name === name || foodName(food.name) === name);

function targetOf(fridge: Refrigerator, form: FoodForm, proposing?: FoodCatalogueItem) {
  const { convertibleDegrees } = fridge;
  if (convertibleDegrees !== undefined) return idOf(fridge, convertibleDegrees >= 0 ? 'fridge' : 'freezer');
  if (proposing && fridge.isFreezer) return idOf(fridge, 'freezer');
  return proposing ? String(proposing.inventoryId ?? idOf(fridge, 'fridge')) : form.preservationType;
}

function keptUntil(fridge: Refrigerator, food: FoodCatalogueItem, listId: string | undefined, today: Date) {
  const days = listId === idOf(fridge, 'freezer') ? food.freezerExpiryTime : food.fridgeExpiryTime;
  return getExpireDateFormatted(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days));
}

/** Sets the name. For a new item the other fields are filled in from the catalogue. */
export function chooseName(fridge: Refrigerator, form: FoodForm, text: string, isAdding: boolean, today: Date) {
  const food = isAdding ? foodNamed(fridge, text) : undefined;
  const preservationType = targetOf(fridge, form, food);
  const named: FoodForm = { name: food?.name ?? (text || form.name), preservationType };
  if (!food) return named;
  return {
    ...named,
    idMacrocategoryCategory: food.defaultCategoryId ?? form.idMacrocategoryCategory,
    expirationDate: keptUntil(fridge, food, preservationType, today),
    isDatePrefilled: true,
  };
}

/** Sets the food list. A proposed expiry date is recalculated, one that the person has set is kept. */
export function chooseList(fridge: Refrigerator, form: FoodForm, preservationType: string, today: Date): FoodForm {
  const food = form.isDatePrefilled && foodNamed(fridge, form.name);
  return { preservationType, ...(food && { expirationDate: keptUntil(fridge, food, preservationType, today) }) };
}

const common = (fridge: Refrigerator, form: FoodForm) => ({
  name: form.name ?? '',
  qty: form.quantity || 1,
  notes: form.note,
  foodCategoryId: form.idMacrocategoryCategory,
  foodItemId: foodNamed(fridge, form.name)?.id ?? null,
  listType: listOf(fridge, form)?.name,
});

export const asFoodItem = (fridge: Refrigerator, form: FoodForm): FoodListItem => ({
  ...common(fridge, form),
  id: form.id,
  tags: form.tags ?? [],
  expiryDate: form.expirationDate?.replaceAll('/', '-'),
});

/** Converts the form to an entry. The app's internal tags are kept. */
export const asEntry = (fridge: Refrigerator, form: FoodForm, edited: ShoppingListItem): ShoppingListItem => ({
  ...edited,
  ...common(fridge, form),
  note: form.note,
  categoryId: form.idMacrocategoryCategory,
  tags: [
    ...new Set([...(edited.tags ?? []).filter(isDefaultTag), ...(form.tags ?? []).filter((tag) => !isDefaultTag(tag))]),
  ],
});
