/*
 * Checks the shopping rules together with the inventory's rules for places and expiry dates, as
 * both work on the same items. All cases share one fixed day, one small catalogue and a kitchen
 * with a fridge and a freezer, so each expected date can be counted by hand. Many cases move an
 * item by `moved` or `movedGroceries`, spread the result over it and go on from there, as these
 * functions return changes and not always a whole item. What matters most is that a wrong move or
 * name can be taken back without losing the original date.
 */
import { describe, expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import type { FoodCatalogueItem, FoodList, ShoppingListItem } from '@/services/model/records/foodRecords';
import { finishedItem } from '../../editor/model/finishedItem';
import { mayHaveThawed, moved } from '../../inventory/model/prefill';
import type { EditedItem, UnstoredItem } from '../../model/EditedItem';
import { FREEZER, FRIDGE } from '../../model/places';
import { allMovedTo, isDateProposed } from '../../scan/model/scannedItems';
import texts from '../../texts/en.json';
import { entryText } from './entryText';
import { chooseFood, chooseName } from './foodForm';
import { asGroceries, movedGroceries, type CheckedItem, type Kitchen } from './groceries';
import { changeItems, NO_CHANGES, shownItems } from './quantityChanges';
import { newEntry, searchResults } from './searchFoods';

/**
 * Months count from 0, so this is 5 March 2026. All expected dates are counted from it.
 */
const today = new Date(2026, 2, 5);
/**
 * The shelf lives come as ISO durations here, and as digits in a string or plain numbers below.
 * P7D leads to 12 March. P3M leads to 3 June and not 5 June, as a month counts as 30 days.
 */
const milk = { id: 1, name: 'Milk', defaultCategoryId: 7, fridgeExpiryTime: 'P7D', freezerExpiryTime: 'P3M' };
/**
 * `inventoryId` 12 points to the food list of type freezer, which makes that the usual place of
 * peas. In the fridge they last 4 days, until 9 March, and in the freezer 30, until 4 April.
 */
const peas = { ...milk, id: 2, name: 'Peas', fridgeExpiryTime: '4', freezerExpiryTime: 30, inventoryId: 12 };
/**
 * Its 45 days in the fridge lead to 19 April, much later than for milk, which matters when it
 * thaws.
 */
const butter = { ...milk, id: 5, name: 'Butter', fridgeExpiryTime: 45, freezerExpiryTime: 270 };
/**
 * Oat milk stands before Milk, so the search has to reorder them. Later cases also take it as
 * `catalogue[0]`.
 */
const catalogue: FoodCatalogueItem[] = [{ ...milk, id: 3, name: 'Oat milk' }, milk, peas, butter];
const foodLists: FoodList[] = [
  { id: 11, name: FRIDGE.name, type: 'fridge' },
  { id: 12, name: FREEZER.name, type: 'freezer' },
];
const kitchen: Kitchen = { places: [FRIDGE, FREEZER], foodLists, catalogue };

test('the search offers what begins with the text first, and the text itself unless it names a food', () => {
  const found = (text: string) => searchResults(catalogue, text).map((result) => newEntry(result, text).name);
  // Only Milk begins with the text, so it overtakes Oat milk. The typed text comes last, as an
  // empty result that `newEntry` names.
  expect(found('mil')).toEqual(['Milk', 'Oat milk', 'mil']);
  // Outer spaces and letter case don't matter, so this is the name of a known food and the text
  // isn't offered again.
  expect(found(' milk ')).toEqual(['Milk', 'Oat milk']);
  // The words may come in any order, but the whole text is no food's name, so it's still offered.
  expect(found('milk oat')).toEqual(['Oat milk', 'milk oat']);
  // A typed name is cut to 60 characters.
  expect(found('x'.repeat(61))).toEqual(['x'.repeat(60)]);
});

test('an entry reads as one says it', () => {
  // The names of units are translated, so the texts have to be there before "pt" can become
  // "portions".
  addTexts(texts);
  const soup = { name: 'Soup', quantity: 3, unit: 'pt' };
  const entries = [soup, { name: 'Peas', quantity: 450, unit: 'g' }, { name: 'Apples', quantity: 6, unit: 'pz' }];
  // The number and its unit are joined by a no-break space. Pieces are shown without a unit.
  expect(entries.map(entryText)).toEqual(['Soup (3\u00A0portions)', 'Peas (450\u00A0g)', 'Apples (6)']);
});

// The columns are what the entry has, what the person has set, and the expected place and date.
// Fresh milk gets 7 days in the fridge, until 12 March, and 90 in the freezer, until 3 June. In
// the fifth row the person's place no longer exists, so the item goes to the fridge and the date
// of 30 September is replaced by 12 March.
test.each<[string, Partial<ShoppingListItem>, CheckedItem | undefined, string, string | undefined]>([
  ['its own date is none', { expirationDate: '2026/12/24' }, undefined, 'fridge', '2026/03/12'],
  ['a chosen date stays', {}, { expirationDate: '2026/03/05' }, 'fridge', '2026/03/05'],
  ['the date follows the chosen place', {}, { preservationType: 'freezer' }, 'freezer', '2026/06/03'],
  ['a place that is gone is replaced', { preservationType: 'cellar' }, undefined, 'fridge', '2026/03/12'],
  ['its date goes too', {}, { preservationType: 'cellar', expirationDate: '2026/09/30' }, 'fridge', '2026/03/12'],
  ['frozen food goes to the freezer', { name: 'Peas' }, undefined, 'freezer', '2026/04/04'],
  ['food is known in another language', { name: 'Erbsen', foodItemId: '2' }, undefined, 'freezer', '2026/04/04'],
  ['unknown food gets no date', { name: 'Tofu' }, undefined, 'fridge', undefined],
])('groceries: %s', (_, entry, checked, preservationType, expirationDate) => {
  // The entry comes last, so a row can replace the name. Of the two tags only "Organic" is the
  // person's own, and the other isn't taken into the inventory.
  const bought = { name: 'Milk', tags: ['fromShoppingList', 'Organic'], ...entry };
  const item = asGroceries(bought, kitchen, today, checked);
  expect(item).toMatchObject({ preservationType, expirationDate, tags: ['Organic'] });
});

describe('the food item editor', () => {
  const typed = { preservationType: 'freezer', expirationDate: '2026/12/24' };
  // The place isn't one of the kitchen's, so a row that still ends with "party" and 24 December
  // shows that only the name was changed.
  const form = { ...typed, preservationType: 'party', ownDate: typed };

  // Only a known food that is being added fills in the place and date. Peas go to the fridge for 4
  // days if there's no freezer, and milk to the freezer if that is the only place. Unknown tofu,
  // and peas that were already there, leave both fields alone.
  test.each([
    ['Milk', true, [FRIDGE, FREEZER], 'fridge', '2026/03/12'],
    ['Peas', true, [FRIDGE, FREEZER], 'freezer', '2026/04/04'],
    ['Peas', true, [FRIDGE], 'fridge', '2026/03/09'],
    ['Milk', true, [FREEZER], 'freezer', '2026/06/03'],
    ['Tofu', true, [FRIDGE, FREEZER], 'party', '2026/12/24'],
    ['Peas', false, [FRIDGE, FREEZER], 'party', '2026/12/24'],
  ])('%s, adding %s, with the places %j: %s until %s', (name, isAdding, places, place, date) => {
    // `chooseName` may return only the changed fields, so they are laid over the form.
    const chosen = { ...form, ...chooseName({ ...kitchen, places }, form, name, isAdding, today) };
    expect(chosen).toMatchObject({ name, preservationType: place, expirationDate: date });
  });

  test('a proposed date follows the place, and a set one stays', () => {
    const proposed = chooseName(kitchen, {}, 'Milk', true, today);
    expect(moved(proposed, 'freezer', catalogue, today)).toMatchObject({ expirationDate: '2026/06/03' });
    // This date is later than the 12 March that milk would get in the fridge, and freezing leaves
    // it. A set date of 6 March does become 3 June, as the table below shows.
    const set = { ...proposed, expirationDate: '2026/04/20', isDatePrefilled: false };
    expect(moved(set, 'freezer', catalogue, today)).toMatchObject({ expirationDate: '2026/04/20' });
  });

  /** The id of a place that the person has made. */
  const CHEST = '31';

  // Thawing gives milk 2 days, unknown food 1 and butter its usual 45, but never more than the
  // date it had. Food that expires today or has expired keeps its date in either direction. The
  // chest stands for another freezer in some rows and for a cellar in others, as its id doesn't
  // tell. Milk from there gets the fridge's usual 7 days at most, and unknown food keeps its date.
  test.each([
    ['known food thaws', 'Milk', 'freezer', 'fridge', '2026/09/30', '2026/03/07'],
    ['unknown food thaws', 'Stew', 'freezer', 'fridge', '2026/09/30', '2026/03/06'],
    ['thawed food with an earlier date', 'Milk', 'freezer', 'fridge', '2026/03/06', '2026/03/06'],
    ['butter thaws', 'Butter', 'freezer', 'fridge', '2026/09/30', '2026/04/19'],
    ['butter with an earlier date', 'Butter', 'freezer', 'fridge', '2026/04/01', '2026/04/01'],
    ['food that was frozen for too long', 'Milk', 'freezer', 'fridge', '2026/01/31', '2026/01/31'],
    ['food that expires today thaws', 'Milk', 'freezer', 'fridge', '2026/03/05', '2026/03/05'],
    ['food is frozen in time', 'Milk', 'fridge', 'freezer', '2026/03/06', '2026/06/03'],
    ['unknown food is frozen', 'Stew', 'fridge', 'freezer', '2026/03/06', '2026/03/06'],
    ['food is frozen when it has expired', 'Milk', 'fridge', 'freezer', '2026/03/05', '2026/03/05'],
    ['what was bought frozen goes where it belongs', 'Peas', 'fridge', 'freezer', '2026/09/30', '2026/09/30'],
    ['from one freezer to another', 'Milk', 'freezer', CHEST, '2026/09/30', '2026/09/30'],
    ['from another freezer', 'Milk', CHEST, 'fridge', '2026/09/30', '2026/03/12'],
    ['unknown food from the cellar', 'Jam', CHEST, 'fridge', '2026/09/30', '2026/09/30'],
    ['expired food from the cellar', 'Milk', CHEST, 'fridge', '2026/02/28', '2026/02/28'],
  ])('an expiry date only holds where the food is: %s', (_, name, from, place, date, expected) => {
    const item = { name, expirationDate: date, preservationType: from };
    const placed = { preservationType: place, expirationDate: expected };
    expect(moved(item, place, catalogue, today)).toMatchObject(placed);
    const bought = { ...item, id: 1, quantity: 1 };
    // The item is also passed as what the person has set. Without a date in there only the place
    // would come back.
    const inCart = movedGroceries(bought, item, place, kitchen, today);
    expect(inCart).toMatchObject(placed);
    // A place that was chosen by mistake changes nothing, even if it has been confirmed before the food is put away.
    const edited = finishedItem({ ...item, ...moved(item, place, catalogue, today) }, bought);
    // Both ways of confirming a move must allow the way back: milk of 30 September that got 7
    // March in the fridge has 30 September again in the freezer.
    for (const mistake of [edited, { ...bought, ...inCart }])
      expect(movedGroceries(mistake, mistake, from, kitchen, today)).toMatchObject({ expirationDate: date });
  });

  // Milk is proposed 12 March in the fridge and 3 June in the freezer. Confirming the freezer in
  // the editor mustn't turn 3 June into a date of the person's own, or it would stay when the milk
  // goes back to the fridge.
  test('a proposed date follows the place again when a wrong one has been confirmed, and one that was checked stays', () => {
    const bought = asGroceries({ id: 1, name: 'Milk' }, kitchen, today);
    const proposed = { ...bought, isDatePrefilled: true };
    const inFreezer = finishedItem({ ...proposed, ...moved(proposed, 'freezer', catalogue, today) }, bought);
    expect(inFreezer).toMatchObject({ preservationType: 'freezer', expirationDate: '2026/06/03' });
    const right = { preservationType: 'fridge', expirationDate: '2026/03/12' };
    expect(movedGroceries(inFreezer, inFreezer, 'fridge', kitchen, today)).toMatchObject(right);
    // Moving several items at once has to follow the same rule as moving one.
    const together = allMovedTo([inFreezer], 'freezer', catalogue, today);
    expect(allMovedTo(together, 'fridge', catalogue, today)).toMatchObject([right]);

    // Confirmed without a change, the date counts as checked. Two days later a new proposal would
    // be 14 March, but 12 March stays.
    const checked = finishedItem(bought, bought);
    expect(movedGroceries(checked, checked, 'pantry', kitchen, new Date(2026, 2, 7))).toMatchObject({
      expirationDate: '2026/03/12',
    });
  });

  // With 0 days in the freezer a proposal would be today, 5 March, which is worse than the 9 March
  // the lettuce already has. It keeps that date whether it was set or proposed.
  test('food that isn’t meant for the freezer doesn’t expire there at once', () => {
    const lettuce = { ...milk, id: 7, name: 'Lettuce', freezerExpiryTime: 0 };
    const item = { name: 'Lettuce', preservationType: 'fridge', expirationDate: '2026/03/09' };
    for (const isDatePrefilled of [false, true])
      expect(moved({ ...item, isDatePrefilled }, 'freezer', [lettuce], today)).toMatchObject({
        expirationDate: '2026/03/09',
      });
  });

  test('expired food stays expired, even if its date was only proposed, or is the second one', () => {
    const expired = { name: 'Milk', expirationDate: '2026/03/04', preservationType: 'fridge' };
    // A remembered date for the freezer would normally come back there, but it mustn't revive milk
    // that expired yesterday.
    const ownDate = { preservationType: 'freezer', expirationDate: '2026/09/30' };
    for (const item of [expired, { ...expired, isDatePrefilled: true }, { ...expired, isDatePrefilled: true, ownDate }])
      expect(moved(item, 'freezer', catalogue, today)).toMatchObject({ expirationDate: '2026/03/04' });
    // The last day counts like an expired one here, although milk's date is a proposal that would
    // otherwise follow the place.
    const expiresToday = { ...expired, expirationDate: '2026/03/05', isDatePrefilled: true };
    for (const place of ['freezer', 'pantry'])
      expect(moved(expiresToday, place, catalogue, today)).toMatchObject({ expirationDate: '2026/03/05' });
  });

  // The item is moved first and then becomes oat milk. Thawed food keeps the short time for thawed
  // food and doesn't get the 7 days of fresh milk. Butter had until 1 April, but as oat milk it
  // has the 2 days of thawed milk, until 7 March.
  test.each([
    ['Milk', 'freezer', 'fridge', '2026/09/30', '2026/03/07'],
    ['Stew', 'freezer', 'fridge', undefined, '2026/03/07'],
    ['Milk', 'fridge', 'freezer', '2026/03/06', '2026/06/03'],
    ['Butter', 'freezer', 'fridge', '2026/04/01', '2026/03/07'],
  ])('another name makes no fresh food of %s that came from the %s to the %s', (name, from, place, date, expected) => {
    const item = { id: 1, name, preservationType: from, expirationDate: date };
    const inPlace = { ...item, ...moved(item, place, catalogue, today) };
    const chosen = chooseFood(kitchen, inPlace, catalogue[0]!, 'fridge', today);
    // A food picked from the catalogue and a name typed for an existing item have to give the same
    // date.
    for (const changes of [chosen, chooseName(kitchen, inPlace, 'Oat milk', false, today)]) {
      const renamed = { ...inPlace, ...changes };
      expect(renamed).toMatchObject({ name: 'Oat milk', preservationType: place, expirationDate: expected });
      // The way back still leads to the first date, also after the new name. For the stew that is
      // none.
      expect(moved(renamed, from, catalogue, today)).toMatchObject({ expirationDate: date });
    }
  });

  // A date proposed for butter means nothing for lamb, which isn't in the catalogue, so it's
  // dropped. A date that came by the barcode belongs to the packet and stays. `as const` keeps
  // 'byCode' from widening to any string.
  test.each([
    ['its name', undefined, true],
    ['its barcode', '2026/04/19', 'byCode'],
  ] as const)('butter’s date, proposed by %s, becomes %s with another name', (_, date, isDatePrefilled) => {
    const proposed = { name: 'Butter', expirationDate: '2026/04/19', isDatePrefilled };
    const lamb = { ...proposed, ...chooseName(kitchen, proposed, 'Minced lamb', true, today) };
    expect(lamb).toMatchObject({ name: 'Minced lamb', expirationDate: date });
  });

  test('a barcode’s date stays with another name, also after unknown food has got another place', () => {
    const rusks = { id: '77-a', eanCode: '77', name: 'Rusks', quantity: 1, preservationType: 'fridge' };
    const scanned = { ...rusks, expirationDate: '2026/09/30' };
    const asForm = (item: UnstoredItem) => ({ ...item, isDatePrefilled: isDateProposed(item) });
    const opened = asForm(scanned);
    // One item is moved in the editor and the other by the bulk move, and both must still know
    // that the date isn't a proposal from the name.
    const byItself = finishedItem({ ...opened, ...moved(opened, 'pantry', catalogue, today) }, scanned);
    // Nothing but the name may come back with a value, as a date among the changes would replace
    // that of the packet.
    for (const item of [byItself, ...allMovedTo([scanned], 'pantry', catalogue, today)])
      expect(chooseName(kitchen, asForm(item), 'Toast', false, today)).toEqual({ name: 'Toast' });
  });

  // The last place decides, not the way there: from the freezer to the fridge and back milk gets 3
  // June, as if it had never left. From the freezer to the chest no date is proposed.
  test.each([
    ['fridge', ['freezer'], '2026/06/03'],
    ['fridge', ['freezer', 'fridge'], '2026/03/12'],
    ['fridge', ['pantry'], '2026/03/12'],
    ['freezer', ['fridge', 'freezer'], '2026/06/03'],
    ['freezer', [CHEST], undefined],
    [null, ['fridge'], '2026/03/12'],
  ])('food without a date that went from the %s to %j is given one with its name: %s', (from, places, date) => {
    const item: EditedItem = { id: 1, name: 'Stew', preservationType: from as string };
    // Each move starts from the result of the one before, so the item itself is changed.
    for (const place of places) Object.assign(item, moved(item, place, catalogue, today));
    expect(chooseFood(kitchen, item, milk, 'fridge', today)).toMatchObject({ expirationDate: date });
  });

  // Ice cream has 0 days in the fridge, so a proposal there is today. Unlike milk on its last day
  // it isn't treated as spoilt, and the freezer gives it 90 days, until 3 June.
  test('ice cream that was first given to the fridge is as good as before', () => {
    const iceCream = { ...milk, id: 6, name: 'Ice cream', fridgeExpiryTime: 0 };
    const move = (item: EditedItem, place: string) => ({ ...item, ...moved(item, place, [iceCream], today) });
    const proposed = asGroceries({ name: 'Ice cream' }, { ...kitchen, catalogue: [iceCream] }, today);
    expect(proposed).toMatchObject({ preservationType: 'fridge', expirationDate: '2026/03/05' });
    expect(move(proposed, 'freezer')).toMatchObject({ expirationDate: '2026/06/03' });
    const own = { name: 'Ice cream', preservationType: 'freezer', expirationDate: '2026/09/30' };
    const inFridge = move(own, 'fridge');
    expect(inFridge).toMatchObject({ expirationDate: '2026/03/05' });
    // A date of its own, 30 September, is remembered while the item is in the fridge and comes
    // back in full.
    expect(move(inFridge, 'freezer')).toMatchObject(own);
  });

  // The warning is for food whose late date may rest on having been frozen. Stew between the chest
  // and another place is told at 30 September but not at 7 March. Stew from the freezer to the
  // fridge needs no warning, as its date is shortened by the move. Butter is known to last until
  // 19 April in the fridge.
  test.each([
    ['Stew', CHEST, 'fridge', '2026/09/30', true],
    ['Stew', 'freezer', CHEST, '2026/09/30', true],
    ['Stew', CHEST, 'fridge', '2026/03/07', false],
    ['Stew', CHEST, 'freezer', '2026/09/30', false],
    ['Stew', 'freezer', 'fridge', '2026/09/30', false],
    ['Stew', 'fridge', 'pantry', '2026/09/30', false],
    ['Stew', null, 'fridge', '2026/09/30', false],
    ['Butter', CHEST, 'fridge', '2026/04/19', false],
  ])('%s from %s to %s, until %s, may have thawed: %s', (name, from, place, date, isTold) => {
    // The cloud may give a missing place as null.
    const item = { name, expirationDate: date, preservationType: from as string };
    // Before any move there is nothing to warn of, whatever the place.
    expect(mayHaveThawed(item, catalogue, today)).toBe(false);
    expect(mayHaveThawed({ ...item, ...moved(item, place, catalogue, today) }, catalogue, today)).toBe(isTold);
  });

  test('a proposal never keeps the freezer’s date outside it', () => {
    const ice = { ...milk, id: 4, name: 'Ice cream', fridgeExpiryTime: undefined };
    const proposed = (name: string) => ({
      name,
      expirationDate: '2026/06/03',
      preservationType: 'freezer',
      isDatePrefilled: true,
    });
    // In a place of unknown kind milk gets the fridge's 7 days, as 3 June only holds in the
    // freezer.
    expect(moved(proposed('Milk'), CHEST, catalogue, today)).toMatchObject({ expirationDate: '2026/03/12' });
    // No time is known for the fridge here, so 1 day is given, as for unknown food that thaws.
    expect(moved(proposed('Ice cream'), 'fridge', [ice], today)).toMatchObject({ expirationDate: '2026/03/06' });
  });

  test('thawed food without a date gets one, and bought food follows its place by itself', () => {
    const frozen = { id: 1, name: 'Milk', quantity: 1, preservationType: 'freezer' };
    expect(moved(frozen, 'fridge', catalogue, today)).toMatchObject({ expirationDate: '2026/03/07' });
    // As the person has set no date, only the place is returned. `asGroceries` then proposes a
    // date for it.
    expect(movedGroceries(frozen, {}, 'fridge', kitchen, today)).toEqual({ preservationType: 'fridge' });
  });

  test('food from the list of known foods goes where it belongs, until the person chooses a place', () => {
    const blank = { preservationType: 'fridge', isPlacePrefilled: true };
    const frozen = chooseFood(kitchen, blank, peas, 'fridge', today);
    expect(frozen).toMatchObject({ preservationType: 'freezer', expirationDate: '2026/04/04' });
    // The flag is still set from `blank`, so milk may leave the freezer that was filled in for
    // peas. It has no usual place and takes the given one.
    const changed = chooseFood(kitchen, { ...blank, ...frozen }, milk, 'fridge', today);
    expect(changed).toMatchObject({ preservationType: 'fridge', expirationDate: '2026/03/12' });
    const chosen = { preservationType: 'fridge', isPlacePrefilled: false };
    // A place the person has chosen wins over both the usual place of peas and the given one.
    expect(chooseFood(kitchen, chosen, peas, 'freezer', today)).toMatchObject({ preservationType: 'fridge' });
  });

  // New food has neither an id nor a date. Its first place was only a choice in the form, so going
  // from the freezer to the fridge isn't thawing: milk gets 12 March and not 7 March.
  test.each([
    [undefined, 'fridge', 'freezer', '2026/06/03'],
    [undefined, 'freezer', 'fridge', '2026/03/12'],
    ['Milk', 'freezer', 'fridge', '2026/03/12'],
  ])(
    'new food that is called %s when its place is changed from the %s to the %s gets the usual date',
    (name, from, place, date) => {
      const item = { name, ...moved({ name, preservationType: from }, place, catalogue, today) };
      expect(chooseFood(kitchen, item, milk, 'fridge', today)).toMatchObject({ expirationDate: date });
    },
  );

  // With the flag set, the editor would have a proposal without a date.
  test('new food without a known shelf life isn’t said to have a proposed date', () => {
    const soup = { name: 'Soup', preservationType: 'freezer' };
    expect(moved(soup, 'fridge', catalogue, today)).toMatchObject({
      expirationDate: undefined,
      isDatePrefilled: false,
    });
  });
});

test('in the quantities editor only a deletion hides an item, and any change after the last tick clears "all"', () => {
  const items = [1, 2, 3].map((id) => ({ id, name: 'Eggs', quantity: 6 }));
  // Item 1 is deleted, while item 2 is only set to 0 and must stay visible.
  const none = changeItems(items, changeItems(items, NO_CHANGES, [1], 'delete'), [2], { newQty: 0 });
  const all = changeItems(items, changeItems(items, none, [2], { checked: true }), [3], { checked: true });
  // The two remaining items are 2 and 3. Ticking item 2 has kept its 0.
  expect(shownItems(items, all)).toMatchObject([{ quantity: 0 }, { quantity: 6 }]);
  // The deleted item isn't ticked, but it no longer counts.
  expect(all.isAllSelected).toBe(true);
  // Items 2 and 3 are both still ticked, so it's the change itself that clears the flag.
  expect(changeItems(items, all, [3], { newQty: 5 }).isAllSelected).toBe(false);
});
