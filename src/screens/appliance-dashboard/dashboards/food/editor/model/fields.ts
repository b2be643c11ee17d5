import { dateText } from '@/app/core/dates';
import { members } from '@/appliances/model/phases/members';
import { parseExpiry } from '../../model/expiry';

export const ALL_FIELDS = ['name', 'category', 'quantity', 'unit', 'place', 'date', 'note', 'tags'] as const;
export type Field = (typeof ALL_FIELDS)[number];

export const INPUT_FOCUS_TYPE = members('NAME', 'NOTE', 'QUANTITY');
export type INPUT_FOCUS_TYPE = keyof typeof INPUT_FOCUS_TYPE;

/**
 * An empty field is 0, any other invalid text is 1. A minus sign is ignored, a comma is a decimal mark, and a blank may
 * set off the thousands.
 */
export const quantityOfText = (text: string) =>
  text === '' ? 0 : Math.abs(Number.parseFloat(text.replace(/(\d)\s(?=\d{3}\b)/g, '$1').replace(',', '.'))) || 1;

/** Day, month and two-digit year in the language's order. */
export const geSmartInventoryDateDDMMYY = (date?: string) =>
  dateText(parseExpiry(date), { day: '2-digit', month: '2-digit', year: '2-digit' });
