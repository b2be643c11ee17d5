import { DeepLinkBaseUrl } from '@/app/frame/navigation/model/DeepLinkBaseUrl';

const CODE = /^[\w-]{4,64}$/;
const ROUTE = new URL(DeepLinkBaseUrl.CreateFamilySharing).pathname;

/** Opens the app at the invitation; its QR code holds the same text. */
export const invitationLink = (code: string) => `${DeepLinkBaseUrl.CreateFamilySharing}${encodeURIComponent(code)}`;

/** "foreign": not an invitation. "damaged": an incomplete invitation. */
export type ReadInvitation = { code: string } | 'foreign' | 'damaged';

/** Parses a scanned QR code. Only the invitation's code is extracted: the URL itself is never opened. */
export function readInvitation(text: string): ReadInvitation {
  const [address = '', query = ''] = text.trim().split('?');
  if (!address.endsWith(ROUTE)) return 'foreign';
  const code = new URLSearchParams(query).get('invitation') ?? '';
  return CODE.test(code) ? { code } : 'damaged';
}
