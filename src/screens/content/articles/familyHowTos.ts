/*
 * Offers the blog slice's actions and selector for how-to articles in the shape that the family
 * account expects.
 */
import type { HowToArticles } from '@/account/family/model/howToArticles';
import { blogSlice } from './state/blogSlice';

export const familyHowTos: HowToArticles = {
  retrieveAllHowTo: blogSlice.actions.retrieveMultipleToMultiAccount,
  retrieveSingleHowTo: blogSlice.actions.retrieveSingleHowToMultiAccount,
  getMultiAccountHowToContent: blogSlice.selectors.getMultiAccountHowToContent,
};
