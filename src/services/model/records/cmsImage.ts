import { env } from '@/app/core/rootConfig';
import { packagedName } from '@/media/pictures/model/contentPicture';

export const liferayImageDomain = env.CMS_IMAGE_URL;

/** Where a picture of the content management system is found. Whole addresses and the demo's pictures stay. */
export const cmsImageAddress = (contentUrl: string) =>
  /^https?:/i.test(contentUrl) || packagedName(contentUrl) ? contentUrl : liferayImageDomain + contentUrl;
