/*
 * Groups the page and its two kinds of sections, so a dashboard is composed from the members of
 * one object.
 */
import { DashboardOnlyContentCarousel } from './DashboardOnlyContentCarousel';
import { DashboardOnlyContentContainer } from './DashboardOnlyContentContainer';
import { DashboardOnlyContentSkeumorphic } from './DashboardOnlyContentSkeumorphic';

export const DashboardOnlyContent = {
  Container: DashboardOnlyContentContainer,
  Skeumorphic: DashboardOnlyContentSkeumorphic,
  Carousel: DashboardOnlyContentCarousel,
};
