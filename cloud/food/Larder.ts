import { format, isValid, parseISO } from 'date-fns';
import { defaultPositions } from '@/services/clients/foodSamples';
import type {
  FoodList,
  ShoppingListItem,
  ShoppingListRecord,
  SmartInventoryItem,
  SmartInventoryPosition,
} from '@/services/model/records/foodRecords';
import type { Records } from '../accounts/Records';

type Id = string | number;
type Fields = Partial<SmartInventoryItem> & { category?: Id };
/** Also a whole item of the inventory, which is moved to a list. */
type Entry = Partial<ShoppingListItem & SmartInventoryItem> & { foodCategoryId?: Id };
type ListChange = Partial<ShoppingListRecord>;

const ROOT = 'api/label-inventory';
export const POSITIONS = `${ROOT}/smart-inventory/positions`;

const given = <Record extends object>(record: Record) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

function storedDate(text?: string) {
  const date = parseISO(text ?? '');
  return isValid(date) ? format(date, 'yyyy/MM/dd') : text;
}

const itemOf = ({ category, ...item }: Fields) =>
  given({ idMacrocategoryCategory: category, ...item, expirationDate: storedDate(item.expirationDate) });

const entryOf = ({ category, foodCategoryId, qty, ...entry }: Entry) =>
  given({
    ...entry,
    categoryId: category ?? foodCategoryId ?? entry.categoryId,
    quantity: qty ?? entry.quantity,
  });

export const positionsOf = (records: Records) => [
  ...defaultPositions,
  ...(records.list(POSITIONS) as SmartInventoryPosition[]),
];

const changesOf = ({ name, icon, completed }: ListChange) => given({ name, icon, completed });

/**
 * What belongs to one key: the smart inventory with its shopping lists, and the refrigerator's food lists with shopping
 * lists of its own. Neither shows what the other holds.
 */
export class Larder {
  private readonly records: Records;
  private readonly at: Record<'items' | 'lists' | 'foodLists' | 'ownLists' | 'lines', string>;

  constructor(records: Records, key: string) {
    this.records = records;
    this.at = {
      items: `${ROOT}/smart-inventory/${key}/items`,
      lists: `${ROOT}/smart-inventory/${key}/list`,
      foodLists: `${ROOT}/refrigerator/${key}/food-list`,
      ownLists: `${ROOT}/refrigerator/${key}/shopping-list`,
      lines: `${ROOT}/refrigerator/${key}/lines`,
    };
  }

  /** The newest first. */
  get items() {
    return (this.records.list(this.at.items) as SmartInventoryItem[]).toReversed();
  }

  addItem(item: Fields) {
    return this.records.add(this.at.items, { preservationType: 'fridge', ...itemOf(item) });
  }

  editItem(id: Id, changes: Fields) {
    return this.change(`${this.at.items}/${id}`, itemOf(changes));
  }

  removeItem(id: Id) {
    this.records.remove(`${this.at.items}/${id}`);
  }

  /** What lay in a place that is given up goes to the fridge. */
  clearPlace(place: Id) {
    for (const { id, preservationType } of this.items)
      if (preservationType === String(place)) this.editItem(id, { preservationType: 'fridge' });
  }

  get shoppingLists() {
    return this.records.list(this.at.lists) as ShoppingListRecord[];
  }

  addShoppingList(list: ListChange) {
    return this.records.add(this.at.lists, { completed: false, ...list });
  }

  editShoppingList(id: Id, changes: ListChange) {
    return this.change(`${this.at.lists}/${id}`, changesOf(changes));
  }

  removeShoppingList(id: Id) {
    this.records.remove(`${this.at.lists}/${id}`);
    this.records.remove(this.entriesAt(id));
  }

  entries(listId: Id) {
    return this.records.list(this.entriesAt(listId)) as ShoppingListItem[];
  }

  /** An item of the inventory gets another id as an entry, however often it's added. */
  addEntry(listId: Id, entry: Entry) {
    const isStored = this.items.some(({ id }) => String(id) === String(entry.id));
    const added = entryOf(isStored ? { ...entry, id: undefined } : entry);
    return this.records.add(this.entriesAt(listId), { quantity: 1, inCart: false, ...added, listId });
  }

  get foodLists() {
    return this.records.list(this.at.foodLists) as FoodList[];
  }

  addFoodList(list: Omit<FoodList, 'id'>) {
    return this.records.add(this.at.foodLists, list) as FoodList;
  }

  get ownShoppingLists() {
    return this.records.list(this.at.ownLists) as ShoppingListRecord[];
  }

  addOwnShoppingList(list: ListChange) {
    return this.records.add(this.at.ownLists, { completed: false, ...list });
  }

  /** The refrigerator has one path for the food lists and its own shopping lists. */
  editOwnList(id: Id, changes: ListChange) {
    const at = this.foodLists.some((list) => String(list.id) === String(id)) ? this.at.foodLists : this.at.ownLists;
    return this.change(`${at}/${id}`, changesOf(changes));
  }

  removeOwnList(id: Id) {
    for (const at of [this.at.foodLists, this.at.ownLists]) this.records.remove(`${at}/${id}`);
    for (const line of this.linesOf(id)) this.records.remove(`${this.at.lines}/${line.id}`);
  }

  /** The food in the food lists. */
  get food() {
    const lists = this.ownShoppingLists.map(({ id }) => String(id));
    return this.lines.filter(({ listId }) => !lists.includes(String(listId)));
  }

  linesOf(list: Id) {
    return this.lines.filter(({ listId }) => String(listId) === String(list));
  }

  addLine(listId: Id, line: Entry) {
    return this.records.add(this.at.lines, { quantity: 1, ...entryOf(line), listId });
  }

  /** The entries of every kind of list are changed and removed under the refrigerator's path. */
  editLine(listId: Id, id: Id, changes: Entry) {
    return this.change(this.lineAt(listId, id), { ...entryOf(changes), listId });
  }

  removeLine(listId: Id, id: Id) {
    this.records.remove(this.lineAt(listId, id));
  }

  private get lines() {
    return this.records.list(this.at.lines) as ShoppingListItem[];
  }

  private lineAt(listId: Id, id: Id) {
    const entry = `${this.entriesAt(listId)}/${id}`;
    return this.records.read(entry) ? entry : `${this.at.lines}/${id}`;
  }

  private entriesAt(listId: Id) {
    return `${this.at.lists}/item/${listId}`;
  }

  /** What has been deleted meanwhile doesn't come back. */
  private change(address: string, changes: object) {
    return this.records.read(address) ? this.records.merge(address, changes) : {};
  }
}
