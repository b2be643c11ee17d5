import { env } from '@/app/core/rootConfig';
import { ownServices } from '@/services/model/microServices';

/** Origins of further pages of the maker, separated by commas. */
const pages = process.env.EXPO_PUBLIC_PAGE_ORIGINS?.split(',') ?? [];

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/** Whether a page is the maker's own, so that the person's token may be sent to it. */
export function isOwnPage(address: string): boolean {
  const origin = originOf(address);
  return (
    origin !== undefined &&
    [env.API_URL, env.API_URL_CACHED, env.CRM_URL, ...ownServices, ...pages].some((own) => originOf(own) === origin)
  );
}
