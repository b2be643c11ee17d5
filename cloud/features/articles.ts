/*
 * Serves the blog with one shared page answer for each endpoint, then overrides those for single
 * articles and favourites. A person's favourites are one record, a list of ids, which is written
 * anew as a whole with each change.
 */
import { blogEndpoints } from '@/services/model/blogEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import { cmsContentById, cmsPage } from '../api/cmsPage';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const FAVOURITES = 'articles/favourites';

const favouritesOf = ({ records }: Person) => (records.read(FAVOURITES) ?? []) as { id: number }[];
/**
 * Ids are compared as numbers, since one from a path is text. Saving also goes through here first,
 * so nothing is listed twice: saving 1 to [1, 2] gives [2, 1].
 */
const without = (person: Person, id: unknown) => favouritesOf(person).filter((other) => other.id !== Number(id));

/** All contents share one endpoint and are told apart by their structure id. */
const handlers: Handlers<typeof blogEndpoints> = {
  ...Object.fromEntries(Object.keys(blogEndpoints).map((name) => [name, cmsPage])),
  retrieveArticle: cmsContentById,
  fetchFavoriteBlogArticles: ({ person }) => ({ Items: favouritesOf(person) }),
  saveFavoriteBlogArticle: ({ person, body }) => ({
    payload: person.records.replace(FAVOURITES, [...without(person, body.id), { id: Number(body.id) }]),
  }),
  removeFavoriteBlogArticle: ({ person, path }) => ({
    payload: person.records.replace(FAVOURITES, without(person, path.id)),
  }),
};

export const feature: Feature = () => ({ clients: [serve('blog', blogEndpoints, handlers)] });
