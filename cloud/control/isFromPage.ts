import type { Request } from '../http/Request';

const THIS_MACHINE = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * Whether a page in a browser has made the request. Browsers say so in headers that a page can't set; a page that has
 * pointed its own name at this machine still shows by that name. An address that a person has typed comes from no page.
 */
export const isFromPage = ({ headers }: Request) =>
  headers.origin !== undefined ||
  (headers['sec-fetch-site'] ?? 'none') !== 'none' ||
  !THIS_MACHINE.test(headers.host ?? '');
