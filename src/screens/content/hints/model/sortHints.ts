/*
 * Sorts by translated titles, so the order depends on the language.
 */
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';

type Sortable = { title: string; isNew?: boolean };

const byTitle = (a: Sortable, b: Sortable, inverted: boolean) =>
  compareNames(translate(a.title), translate(b.title)) * (inverted ? -1 : 1);

/** Both functions mutate the array, so copy lists from the store first. */
export const sortObjectByTitle = <Entry extends Sortable>(list: Entry[], inverted: boolean) =>
  list.sort((a, b) => byTitle(a, b, inverted));

/**
 * If only b is new, 1 - 0 puts it ahead. Equal flags give 0 and leave it to the titles, the only
 * part that is inverted.
 */
export const sortOnInit = <Entry extends Sortable>(list: Entry[], inverted: boolean) =>
  list.sort((a, b) => Number(!!b.isNew) - Number(!!a.isNew) || byTitle(a, b, inverted));
