/*
 * Offers both carousels as members, written Carousel.Card and Carousel.Data in JSX.
 */
import { CardCarousel } from './CardCarousel';
import { DataCarousel } from './DataCarousel';

export const Carousel = { Card: CardCarousel, Data: DataCarousel };
