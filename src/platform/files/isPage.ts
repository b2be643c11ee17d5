import { extensionOf } from './mimeTypes';

/** As much of a file as `isPageInsteadOf` wants to see. */
export const BEGINNING_BYTES = 512;

const PAGE = /^\uFEFF?\s*(<\?xml[^>]*>\s*)?(<!--.*?-->\s*)*<(!doctype\s+html|html|head|body)\b/is;

/** A proxy or a hotel's sign-in answers with its own page, as if it were the file that was asked for. */
export const isPageInsteadOf = (target: string, beginning: string) =>
  extensionOf(target) !== 'html' && PAGE.test(beginning);
