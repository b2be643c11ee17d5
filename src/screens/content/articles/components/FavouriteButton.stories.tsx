/*
 * Tries FavouriteButton with the blog slice and a small epic that answers its saves. The id
 * "refused" fails, and any other succeeds and becomes the whole list of favourites. The stories
 * press the button and then dispatch to the store themselves, the way a change made elsewhere
 * would arrive.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { blogSlice } from '../state/blogSlice';
import texts from '../texts/en.json';
import { FavouriteButton } from './FavouriteButton';

const { saveFavoriteBlogArticle, setProgress, storeFavoriteBlogArticles } = blogSlice.actions;

/**
 * With isInList set the button doesn't request the favourites, so the epic only has to answer
 * saves.
 */
const meta = {
  component: FavouriteButton,
  args: { id: 'rinsing', isInList: true },
  parameters: {
    slices: [blogSlice, demoSlice],
    epics: [
      defineEpic('save', saveFavoriteBlogArticle, 'latest', ({ payload: { id } }) =>
        id === 'refused'
          ? [setProgress({ favourite: 'failed' })]
          : [setProgress({ favourite: 'ready' }), storeFavoriteBlogArticles([id])],
      ),
    ],
  },
  decorators: [asPage],
} satisfies Meta<typeof FavouriteButton>;
export default meta;

export const RemovedOnTheArticlesPage: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Add to favourites' }));
    await screen.findByRole('button', { name: 'Remove from favourites' });
    // An empty list arrives without a press. The button has to follow it and forget its own
    // earlier wish.
    getStore().dispatch(storeFavoriteBlogArticles([]));
    await screen.findByRole('button', { name: 'Add to favourites' });
  },
};

/**
 * Progress is shared by all articles, so saving another one overwrites the failure. The refused
 * wish must not come back to life then and show this article as kept.
 */
export const RefusedBeforeAnother: StoryObj<typeof meta> = {
  args: { id: 'refused' },
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Add to favourites' }));
    await screen.findByText(texts['BLOG.FAVOURITE_FAILED']);
    getStore().dispatch(saveFavoriteBlogArticle({ id: 'other' }));
    // The name is already right before the second save is dispatched, so waiting for it would pass
    // at once. The pause gives that save time to take effect.
    await new Promise((resolve) => setTimeout(resolve, 50));
    await expect(screen.getByTestId('favourite-article')).toHaveAccessibleName('Add to favourites');
  },
};
