import { DAY_MS, durationIn } from '@/app/core/durations';
import type { FoodCatalogueItem } from '@/services/model/records/foodRecords';
import type { EditedItem } from '../../model/EditedItem';
import { daysUntil } from '../../model/expiry';
import { FREEZER, FRIDGE, PANTRY } from '../../model/places';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';
import { findFood } from '../../shopping/model/searchFoods';

/** Thawed food spoils sooner than fresh food, and is eaten by then. */
const THAWED_DAYS = 2;
/** How long thawed food keeps if nothing is known about it. */
const UNKNOWN_THAWED_DAYS = 1;
/**
 * What is sold frozen keeps for months, so a date before this is one for the fridge. What keeps longer there, like butter
 * or rice, also does so after the freezer.
 */
const FRESH_DAYS = 30;

const dateIn = (days: number, today: Date) =>
  getExpireDateFormatted(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days));

/** Nothing expires by being frozen: 0 days tell that it isn't meant for the freezer. */
const shelfLife = (food: FoodCatalogueItem | undefined, place: string | undefined) =>
  place === FREEZER.id
    ? durationIn(DAY_MS, food?.freezerExpiryTime) || undefined
    : durationIn(DAY_MS, food?.fridgeExpiryTime);

/** Proposes an expiry date from the food's shelf life; none if that isn't known. */
export function proposedDate(food: FoodCatalogueItem, place: string | undefined, today: Date) {
  const days = shelfLife(food, place);
  const isKnown = days !== undefined;
  return { expirationDate: isKnown ? dateIn(days, today) : undefined, isDatePrefilled: isKnown, ownDate: undefined };
}

/** Fills in the values of a known food. A date that the person has set is kept, and moved food stays thawed or frozen. */
export function prefill(food: FoodCatalogueItem, item: EditedItem, today: Date): EditedItem {
  const known = { name: food.name, idMacrocategoryCategory: food.defaultCategoryId ?? item.idMacrocategoryCategory };
  const { id, expirationDate, isDatePrefilled, ownDate, preservationType: place } = item;
  if (expirationDate && !isDatePrefilled && !ownDate) return known;
  // Without a date nothing tells how old food is, but it may have left the freezer.
  const hasThawed = ownDate?.preservationType === FREEZER.id && place !== FREEZER.id;
  if (ownDate && place && (expirationDate || hasThawed))
    return { ...known, ...moved({ id, ...known, ...ownDate }, place, [food], today) };
  return { ...known, ...proposedDate(food, place, today) };
}

/** The person's own places may be as cold as a freezer or as warm as a cellar. */
const isKnownPlace = (place: string | undefined) => !place || [FRIDGE.id, FREEZER.id, PANTRY.id].includes(place);

const thawedDays = (keeps: number) => (keeps > FRESH_DAYS ? keeps : Math.min(keeps, THAWED_DAYS));

/** How many days food keeps from now on in another place. Undefined if its date still holds, or if nobody can tell. */
function daysAfterMove(item: EditedItem, place: string, food: FoodCatalogueItem | undefined, today: Date) {
  const { preservationType: from, expirationDate } = item;
  if (from === place || !isKnownPlace(place)) return undefined;
  const left = daysUntil(expirationDate, today);
  const keeps = shelfLife(food, place);
  if (from === FREEZER.id) {
    if (keeps === undefined && !expirationDate) return undefined;
    const thawed = thawedDays(keeps ?? UNKNOWN_THAWED_DAYS);
    return left <= thawed ? undefined : thawed;
  }
  if (place === FREEZER.id) return isKnownPlace(from) && left > 0 && left < FRESH_DAYS ? keeps : undefined;
  return !isKnownPlace(from) && left > Number(keeps) ? keeps : undefined;
}

/** Whether the date may be a freezer's, though the food may no longer be frozen: nobody can tell of the person's places. */
export function mayHaveThawed(item: EditedItem, catalogue: readonly FoodCatalogueItem[], today: Date) {
  const { name = '', ownDate, preservationType: place, expirationDate } = item;
  const from = ownDate?.preservationType;
  const wasFrozen = from === FREEZER.id || !isKnownPlace(from);
  const keeps = thawedDays(shelfLife(findFood(catalogue, { name }), place) ?? THAWED_DAYS);
  return wasFrozen && from !== place && place !== FREEZER.id && daysUntil(expirationDate, today) > keeps;
}

/**
 * Moves an item. A proposed date is recalculated for the new place. The person's own date gives way to a proposal if it
 * doesn't hold there: thawed food soon spoils, and food that is frozen in time keeps for longer. Expired food stays
 * expired, wherever it goes.
 */
export function moved(
  item: EditedItem,
  place: string,
  catalogue: readonly FoodCatalogueItem[],
  today: Date,
): EditedItem {
  const { preservationType, expirationDate, isDatePrefilled } = item;
  const food = findFood(catalogue, { name: item.name ?? '' });
  // Some food doesn't keep in the fridge at all, so today may also be what has just been proposed for the wrong place.
  const isNewProposal = (isDatePrefilled || !!item.ownDate) && shelfLife(food, preservationType) === 0;
  if (daysUntil(expirationDate, today) < (isNewProposal ? 0 : 1)) return { preservationType: place, expirationDate };
  // New food hasn't been anywhere yet.
  const isNew = !item.id && !expirationDate;
  const ownDate = item.ownDate ?? (isDatePrefilled || isNew ? undefined : { preservationType, expirationDate });
  if (!ownDate && food && shelfLife(food, place) !== undefined)
    return { preservationType: place, ...proposedDate(food, place, today) };
  const dated = ownDate ?? item;
  const days = daysAfterMove(dated, place, food, today);
  const date = days === undefined ? dated.expirationDate : dateIn(days, today);
  // A barcode's date stays one.
  const isProposed = !!date && (!ownDate || days !== undefined) && (isDatePrefilled || true);
  return { preservationType: place, expirationDate: date, isDatePrefilled: isProposed, ownDate };
}

/**
 * Gives an item a typed name. A date that was proposed for the former name goes with it: moved food gets the new name's,
 * other food none, so that saving asks for one.
 */
export function renamed(
  { id, ownDate, isDatePrefilled, preservationType: place }: EditedItem,
  name: string | undefined,
  catalogue: readonly FoodCatalogueItem[],
  today: Date,
): EditedItem {
  if (ownDate && place) return { name, ...moved({ id, name, ...ownDate }, place, catalogue, today) };
  return isDatePrefilled === true ? { name, expirationDate: undefined, isDatePrefilled: false } : { name };
}
