/*
 * Joins the blog endpoints to a UTF-8 JSON client and imports its demo answers only on demand.
 */
import { defineMicroservice } from '../defineMicroservice';
import { blogEndpoints } from '../model/blogEndpoints';

export const BlogMicroservice = defineMicroservice({
  service: 'blog',
  contentType: 'application/json; charset=utf-8',
  endpoints: blogEndpoints,
  demo: async () => (await import('./BlogDemoAnswers')).blogDemoAnswers,
});
