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

const entryOf = ({ category, foodCategoryId, idMacrocategoryCategory, qty, note, ...entry }: Entry) =>
  given({
    ...entry,
    categoryId: category ?? foodCategoryId ?? idMacrocategoryCategory ?? entry.categoryId,
    quantity: qty ?? entry.quantity,
    notes: note ?? entry.notes,
  });

export const positionsOf = (records: Records) => [
  ...defaultPositions,
  ...(records.list(POSITIONS) as SmartInventoryPosition[]),
];

/** One inventory with its shopping lists. The paths of the refrigerator and of the smart inventory both lead here. */
export class Larder {
  private readonly records: Records;
  private readonly at: Record<'items' | 'foodLists' | 'lists', string>;

  constructor(records: Records, key: string) {
    this.records = records;
    this.at = {
      items: `${ROOT}/smart-inventory/${key}/items`,
      foodLists: `${ROOT}/refrigerator/${key}/food-list`,
      lists: `${ROOT}/smart-inventory/${key}/list`,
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

  get foodLists() {
    return this.records.list(this.at.foodLists) as FoodList[];
  }

  addFoodList(list: Omit<FoodList, 'id'>) {
    return this.records.add(this.at.foodLists, list) as FoodList;
  }

  /** Whether food is kept there. Any other id is that of a shopping list. */
  isPlace(id: Id) {
    return [...this.foodLists, ...positionsOf(this.records)].some((place) => String(place.id) === String(id));
  }

  get shoppingLists() {
    return this.records.list(this.at.lists) as ShoppingListRecord[];
  }

  addShoppingList(list: Partial<ShoppingListRecord>) {
    return this.records.add(this.at.lists, { completed: false, ...list });
  }

  /** A food list or a shopping list: the refrigerator has one path for both. */
  editList(id: Id, { name, icon, completed }: Partial<ShoppingListRecord>) {
    return this.change(`${this.at[this.isPlace(id) ? 'foodLists' : 'lists']}/${id}`, given({ name, icon, completed }));
  }

  removeList(id: Id) {
    this.clearPlace(id);
    for (const address of [`${this.at.foodLists}/${id}`, `${this.at.lists}/${id}`, this.entriesAt(id)])
      this.records.remove(address);
  }

  entries(listId: Id) {
    return this.records.list(this.entriesAt(listId)) as ShoppingListItem[];
  }

  addEntry(listId: Id, entry: Entry) {
    return this.records.add(this.entriesAt(listId), { quantity: 1, inCart: false, ...entryOf(entry), listId });
  }

  editEntry(listId: Id, id: Id, changes: Entry) {
    return this.change(`${this.entriesAt(listId)}/${id}`, { ...entryOf(changes), listId });
  }

  removeEntry(listId: Id, id: Id) {
    this.records.remove(`${this.entriesAt(listId)}/${id}`);
  }

  private entriesAt(listId: Id) {
    return `${this.at.lists}/item/${listId}`;
  }

  /** What has been deleted meanwhile doesn't come back. */
  private change(address: string, changes: object) {
    return this.records.read(address) ? this.records.merge(address, changes) : {};
  }
}
