import { env } from '@/app/core/rootConfig';
import { packagedName } from '@/media/pictures/model/contentPicture';

export const liferayImageDomain = env.CMS_IMAGE_URL;

/**
 * The URL of a picture of the content management system. Absolute URLs and those of bundled pictures stay unchanged.
 */
export const cmsImageAddress = (contentUrl: string) =>
  /^https?:/i.test(contentUrl) || packagedName(contentUrl) ? contentUrl : liferayImageDomain + contentUrl;
