/*
 * Keeps the bottles, history and taste preferences of one cellar as records under paths that
 * contain its MAC address. A Cellar holds only those paths, so what it reads comes from Records
 * each time. Adding, changing, drinking and removing write both the bottle and, through remember,
 * an event, while furnish brings in bottles together with a ready-made history.
 */
import { narrowedHistory } from '@/services/model/records/narrowedHistory';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import { blankWine } from '@/services/model/records/blankWine';
import type {
  NewWine,
  TastePreferences,
  WineActivity,
  WineBottle,
  WineHistoryQuery,
  WineListQuery,
} from '@/services/model/records/wineRecords';
import type { Records } from '../accounts/Records';
import { Refusal } from '../http/Refusal';

type Event = WineActivity['typeActivity'];

/** The wine list of one cellar. Every change of it writes the history. */
export class Cellar {
  private readonly records: Records;
  private readonly at: Record<'wines' | 'history' | 'taste', string>;

  constructor(records: Records, macAddress: string) {
    this.records = records;
    const at = (kind: string) => `api/winecellar/${macAddress}/${kind}`;
    this.at = { wines: at('bottles'), history: at('history'), taste: at('preferences') };
  }

  get wines() {
    return this.records.list(this.at.wines) as WineBottle[];
  }

  list(query: Pick<WineListQuery, 'sort' | 'filter'>) {
    return narrowedWines(this.wines, query);
  }

  /** Newest first, unless the other way round is asked for. */
  history(query: Pick<WineHistoryQuery, 'sort' | 'filter'> = {}) {
    return narrowedHistory(this.records.list(this.at.history) as WineActivity[], query);
  }

  find(id?: string) {
    // A missing or empty id is refused like an unknown one, before a path is built from it.
    const wine = id && (this.records.read(`${this.at.wines}/${id}`) as WineBottle | undefined);
    if (!wine) throw new Refusal(404, { message: 'No such wine' });
    return wine;
  }

  add(wine: Partial<NewWine>) {
    const createdAt = new Date().toISOString();
    const id = crypto.randomUUID();
    // Later spreads win: the blank wine fills the gaps, RED stands if no type is given, and a
    // caller can't choose the id or the time.
    const added = this.records.add(this.at.wines, { ...blankWine, type: 'RED', ...wine, id, createdAt }) as WineBottle;
    this.remember(added, 'ADDED', added.quantity);
    return added;
  }

  /** Other bottles than before have come or gone, if only by a correction. */
  change(id: string, changes: Partial<WineBottle>) {
    // Read before the merge, as the difference needs the former quantity; an unknown id is also
    // refused before anything is written.
    const before = this.find(id);
    // The id comes last, so that the changes can't replace it.
    const wine = this.records.merge(`${this.at.wines}/${id}`, { ...changes, id }) as WineBottle;
    const difference = wine.quantity - before.quantity;
    // From 6 to 4 bottles is REMOVED with 2, from 4 to 7 is ADDED_ONE with 3. Other edits leave
    // the quantity alone and write no event.
    if (difference) this.remember(wine, difference > 0 ? 'ADDED_ONE' : 'REMOVED', Math.abs(difference));
    return wine;
  }

  drink(id: string) {
    const wine = this.find(id);
    // With none left there is no event, and the quantity can't fall below 0.
    if (wine.quantity === 0) return wine;
    this.remember(wine, 'TASTED', 1);
    return this.records.merge(`${this.at.wines}/${id}`, { quantity: wine.quantity - 1 }) as WineBottle;
  }

  remove(id: string) {
    // Fetched first, because the event and the answer still need the wine once its record is gone.
    const wine = this.find(id);
    this.records.remove(`${this.at.wines}/${id}`);
    this.remember(wine, 'REMOVED', wine.quantity);
    return wine;
  }

  /** With a past of its own. */
  furnish(wines: readonly WineBottle[], past: readonly WineActivity[]) {
    // Finds the ADDED event by wine id. If a wine has several the last one counts, and without one
    // its createdAt is undefined.
    const added = new Map(past.flatMap((event) => (event.typeActivity === 'ADDED' ? [[event.wineId, event]] : [])));
    // Bypasses add, which would give a new id and write an event dated now.
    for (const wine of wines) this.records.add(this.at.wines, { ...wine, createdAt: added.get(wine.id)?.createdAt });
    this.records.addAll(this.at.history, past);
  }

  get taste() {
    return this.records.read(this.at.taste) as TastePreferences | undefined;
  }

  set taste(taste: TastePreferences | undefined) {
    this.records.replace(this.at.taste, taste);
  }

  private remember(wine: WineBottle, typeActivity: Event, quantity: number) {
    const createdAt = new Date().toISOString();
    // The event is a copy of the wine, so it can be read after the bottle is removed. The fields
    // after the spread replace the wine's: quantity becomes the number moved, and wineId leads
    // back to the wine.
    this.records.add(this.at.history, {
      ...wine,
      id: crypto.randomUUID(),
      wineId: wine.id,
      typeActivity,
      createdAt,
      quantity,
    });
  }
}
