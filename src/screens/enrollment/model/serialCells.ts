export const CELL_COUNT = 20;

/** They look like 1 and 0, so they are marked. A serial number may have them all the same. */
const FORBIDDEN_LETTERS = ['I', 'O', 'Q'];

export interface SerialCells {
  /** The character in each cell, or ''. */
  serial: readonly string[];
  states: readonly ('enabled' | 'error')[];
  /** There is a letter in a numeric serial number. */
  hasError: boolean;
  /** The keyboard to show, by the last typed character. */
  keyboard: 'digits' | 'letters';
  /** The cell to focus next; undefined after the last one. */
  focus: number | undefined;
}

export const emptyCells: SerialCells = {
  serial: Array.from({ length: CELL_COUNT }, () => ''),
  states: Array.from({ length: CELL_COUNT }, () => 'enabled'),
  hasError: false,
  keyboard: 'digits',
  focus: 0,
};

const isDigit = (text = '') => /^\d$/.test(text);
const isLetter = (text: string) => /^[A-Za-z]$/.test(text);
const put = <T>(list: readonly T[], index: number, value: T) => list.map((old, at) => (at === index ? value : old));

export function changeCell(cells: SerialCells, index: number, typed: string): SerialCells {
  const letter = isLetter(typed) && typed.toUpperCase();
  const character = letter || (isDigit(typed) ? typed : undefined);
  // Not checked for the first cell itself, as its old character is being replaced.
  const breaksDigits = !!letter && index > 0 && isDigit(cells.serial[0]);
  const serial = character || typed === '' ? put(cells.serial, index, character ?? '') : cells.serial;
  const hasError = isDigit(serial[0]) && serial.some(isLetter);
  const states = serial.map((each) =>
    isLetter(each) && (hasError || FORBIDDEN_LETTERS.includes(each)) ? 'error' : 'enabled',
  );
  const changed = { ...cells, serial, states, hasError, focus: index };

  if (typed === '' || breaksDigits) return changed;
  const focus = index >= CELL_COUNT - 1 ? undefined : index + (character ? 1 : 0);
  return { ...changed, focus, ...(character && { keyboard: letter ? 'letters' : 'digits' }) };
}

/** Inserts several characters, such as pasted text. */
export function fillCells(cells: SerialCells, index: number, text: string): SerialCells {
  const characters = text.match(/[A-Za-z0-9]/g) ?? [];
  return characters.slice(0, CELL_COUNT - index).reduce((all, one, at) => changeCell(all, index + at, one), cells);
}
