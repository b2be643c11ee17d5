import { plain } from '@/app/core/search';

/** Removes duplicates, ignoring case and accents. The first one is kept. */
export const distinctTags = (tags: readonly string[]) =>
  tags.filter((tag, index) => tags.findIndex((other) => plain(other) === plain(tag)) === index);

const ADD_TAG_ID = 9999;

/** The drawer's rows. The last one adds a tag, and is never stored. */
export const tagEntries = (tags: readonly string[]) => [
  ...tags.map((name, id) => ({ id, name })),
  { id: ADD_TAG_ID, name: 'REF.SMART_INVENTORY.NEW_TAG' },
];

export const isAddEntry = ({ id }: { id: number }) => id === ADD_TAG_ID;
