import { members } from '@/appliances/model/phases/members';
import { formatDate } from '../../model/expiry';

export const ALL_FIELDS = ['name', 'category', 'quantity', 'unit', 'place', 'date', 'note', 'tags'] as const;
export type Field = (typeof ALL_FIELDS)[number];

export const INPUT_FOCUS_TYPE = members('NAME', 'NOTE', 'QUANTITY');
export type INPUT_FOCUS_TYPE = keyof typeof INPUT_FOCUS_TYPE;

/** An empty field is 0, any other invalid text is 1. A minus sign is ignored. */
export const quantityOfText = (text: string) => (text === '' ? 0 : Math.abs(Number.parseInt(text, 10)) || 1);

export const geSmartInventoryDateDDMMYY = (date?: string) => formatDate(date, 'DD/MM/YY');
