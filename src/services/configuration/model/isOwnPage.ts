import { env } from '@/app/core/rootConfig';

/** Pages of the maker's on hosts of their own, separated by commas. */
const pages = process.env.EXPO_PUBLIC_PAGE_ORIGINS?.split(',') ?? [];

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/** Whether a page is the maker's own, so that it may learn the person's token. */
export function isOwnPage(address: string): boolean {
  const origin = originOf(address);
  return (
    origin !== undefined &&
    [env.API_URL, env.API_URL_CACHED, env.CRM_URL, ...pages].some((own) => originOf(own) === origin)
  );
}
