import { translate } from '@/app/core/translate';

type Sortable = { title: string; isNew?: boolean };

const titleOf = ({ title }: Sortable) => translate(title).toLocaleLowerCase();
const byTitle = (a: Sortable, b: Sortable, inverted: boolean) =>
  titleOf(a).localeCompare(titleOf(b)) * (inverted ? -1 : 1);

/** Both sort in place: a list of the store has to be copied first. */
export const sortObjectByTitle = <Entry extends Sortable>(list: Entry[], inverted: boolean) =>
  list.sort((a, b) => byTitle(a, b, inverted));

export const sortOnInit = <Entry extends Sortable>(list: Entry[], inverted: boolean) =>
  list.sort((a, b) => Number(!!b.isNew) - Number(!!a.isNew) || byTitle(a, b, inverted));
