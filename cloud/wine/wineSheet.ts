/*
 * Writes wines to a spreadsheet and reads them back, both led by one table of columns. Each column
 * ties a title to a field and to a Kind, whose write and read are counterparts and need to change
 * together. Reading finds a column by its title, so renaming one means that sheets saved earlier
 * lose that column on import.
 */
import { readSheet } from 'read-excel-file/node';
import writeSheet from 'write-excel-file/node';
import { wineCountries } from '@/services/clients/wines/countries';
import type { NewWine } from '@/services/model/records/wineRecords';
import { Refusal } from '../http/Refusal';

type Cell = string | number | boolean | null;

interface Kind {
  write: (value: any) => Cell;
  /**
   * Gets trimmed text that isn't empty, since winesOfSheet leaves out empty cells.
   */
  read: (cell: string) => unknown;
}

const text: Kind = { write: (value = '') => value, read: (cell) => cell };
const type: Kind = { write: (value) => value, read: (cell) => cell.toUpperCase() };
/**
 * A decimal comma is accepted: "12,5" gives 12.5.
 */
const number: Kind = { write: (value = null) => value, read: (cell) => Number(cell.replace(',', '.')) };
const list: Kind = {
  write: (values = []) => [values].flat().join(', '),
  // Spaces around a comma go with it: "Merlot , Syrah" gives two clean names.
  read: (cell) => cell.split(/\s*,\s*/),
};
/**
 * No mark is written as an empty cell, so after reading the field is absent and not false.
 */
const mark: Kind = { write: (value) => (value ? 'yes' : ''), read: (cell) => cell === 'yes' };
/**
 * A code or name that isn't in the list passes unchanged in either direction.
 */
const country: Kind = {
  write: (code: keyof typeof wineCountries) => wineCountries[code] ?? code,
  read: (cell) => Object.entries(wineCountries).find(([, name]) => name === cell)?.[0] ?? cell,
};

/** From left to right. */
const columns: readonly [header: string, field: keyof NewWine, kind: Kind, width: number][] = [
  ['Name', 'name', text, 28],
  ['Producer', 'wineYard', text, 24],
  ['Type', 'type', type, 12],
  ['Vintage', 'year', number, 9],
  ['Bottles', 'quantity', number, 9],
  ['Price in euros', 'price', number, 14],
  ['Country', 'country', country, 14],
  ['Region', 'region', text, 18],
  ['Grapes', 'grapes', list, 26],
  ['Goes with', 'foods', list, 30],
  ['Rating', 'rating', number, 8],
  ['My rating', 'userRating', number, 10],
  ['On my wishlist', 'favourite', mark, 14],
  ['Tags', 'tags', list, 16],
  ['Shelf', 'position', text, 8],
  ['Comment', 'comment', text, 40],
  ['Wine service', 'vivinoWineId', text, 14],
  ['Address', 'link', text, 30],
  ['Picture', 'image', text, 20],
];

const titles = columns.map(([value]) => ({ value, fontWeight: 'bold' as const }));

export const sheetOf = (wines: readonly NewWine[]): Promise<Buffer> =>
  writeSheet([titles, ...wines.map((wine) => columns.map(([, field, kind]) => kind.write(wine[field])))], {
    columns: columns.map(([, , , width]) => ({ width })),
    stickyRowsCount: 1,
  }).toBuffer();

/** By the titles of its columns, in any order. A row needs no more than a name, and an empty cell tells nothing. */
export async function winesOfSheet(file: File): Promise<Partial<NewWine>[]> {
  // A file that can't be read as a sheet is answered with a 422.
  const rows = await readSheet(Buffer.from(await file.arrayBuffer())).catch(() => {
    throw new Refusal(422, { message: 'Not a spreadsheet' });
  });
  // A sheet without rows gives no headers and, further down, no wines.
  const headers = (rows[0] ?? []).map(String);
  const wines = rows.slice(1).map((row): Partial<NewWine> => {
    const told = columns.flatMap(([header, field, { read }]) => {
      // For a title that the sheet lacks, indexOf gives -1, the cell is undefined and the field is
      // left out.
      const cell = String(row[headers.indexOf(header)] ?? '').trim();
      return cell ? [[field, read(cell)]] : [];
    });
    return Object.fromEntries(told);
  });
  // Drops rows without a name, such as blank ones.
  return wines.filter(({ name }) => name);
}
