/*
 * Fetches the contents of one structure from the CMS and turns the entry with the wanted key into
 * a flat record of texts and picture addresses. Resolves to undefined if no entry has the key. A
 * failing request isn't caught here, so callers handle both.
 */
import { env } from '@/app/core/rootConfig';
import { contentInWords } from '@/services/clients/contentTexts';
import { exchange } from '@/services/exchange';
import type { CmsPage, ContentField } from '@/services/model/records/CmsPage';
import type { PromoContent } from './model/PromoContent';

const TIMEOUT_MS = 10_000;
const TOP_IMAGES = ['headerImage', 'bodyImageLogo'];
const REWARD_IMAGE = 'cardRewardImage';

/**
 * A picture without `contentUrl` stays without an address, rather than getting the base address
 * alone.
 */
function entryOf({ name, contentFieldValue }: ContentField, isImage: boolean) {
  const contentUrl = contentFieldValue?.image?.contentUrl;
  return [name, isImage ? contentUrl && `${env.CMS_IMAGE_URL}/${contentUrl}` : contentFieldValue?.data] as const;
}

/** Flattens nested fields. */
const entriesOf = (field: ContentField) =>
  field.nestedContentFields?.length
    ? field.nestedContentFields.map((own) => entryOf(own, field.name === REWARD_IMAGE && own.name === REWARD_IMAGE))
    : [entryOf(field, TOP_IMAGES.includes(field.name))];

/** The content of a promotion or a reward. The request is sent without access tokens, cache and demo data. */
export async function getDataLifeRay(
  structureId: string,
  key: string | number,
  locale: string,
): Promise<PromoContent | undefined> {
  const { data } = await exchange({
    method: 'GET',
    baseURL: env.CMS_IMAGE_URL,
    url: `o/headless-delivery/v1.0/content-structures/${encodeURIComponent(structureId)}/structured-contents`,
    headers: { 'Content-Type': 'application/json', 'Accept-Language': locale },
    timeout: TIMEOUT_MS,
  });
  // Compared as text, as either side may be a number: 7 matches '7'.
  const item = (data as Partial<CmsPage> | null)?.items?.find((each) => String(each.key) === String(key));
  // Nested fields lose their parent's name here, so if two share a name, the last one wins.
  return item && contentInWords(Object.fromEntries(item.contentFields.flatMap(entriesOf)));
}
