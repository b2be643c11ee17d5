import { extensionOf } from './mimeTypes';

/** How many bytes `isPageInsteadOf` needs. */
export const BEGINNING_BYTES = 512;

const PAGE = /^\uFEFF?\s*(<\?xml[^>]*>\s*)?(<!--.*?-->\s*)*<(!doctype\s+html|html|head|body)\b/is;

/** Detects an HTML page in place of the requested file: a proxy or a hotel's sign-in responds with one. */
export const isPageInsteadOf = (target: string, beginning: string) =>
  extensionOf(target) !== 'html' && PAGE.test(beginning);
