/*
 * Declares the two action creators and the selector through which articles about family sharing
 * are requested and read, as a typed point without an implementation of its own.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

export interface HowToArticles {
  retrieveAllHowTo(): Action;
  retrieveSingleHowTo(id: number): Action;
  /** Newest first. */
  getMultiAccountHowToContent(state: AppState): readonly { id: string; title: string; description: string }[];
}

/** The content service's articles about family sharing. */
export const howToArticles = defineLazyPoint<HowToArticles>('howToArticles');
