import { blogEndpoints } from '@/services/model/blogEndpoints';
import { listed } from '../api/answers';
import { serve } from '../api/Client';
import { cmsPage } from '../api/cmsPage';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

/** All contents lie at one address, by their structure. */
const handlers: Handlers<typeof blogEndpoints> = {
  ...Object.fromEntries(Object.keys(blogEndpoints).map((name) => [name, cmsPage])),
  fetchFavoriteBlogArticles: listed('Items'),
  saveFavoriteBlogArticle: undefined,
  removeFavoriteBlogArticle: undefined,
};

export const feature: Feature = () => ({ clients: [serve('blog', blogEndpoints, handlers)] });
