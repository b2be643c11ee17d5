/*
 * Builds the detail page's header, with a title that follows the node in the route's parameters.
 * Any other name gets the title of 'HOME'.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { isInverterNode } from './model/InverterTypeIcon';

const { goBack } = NavigationService;

export const inverterDetail: RouteHeader = ({ inverterTypeIcon }) => ({
  kind: 'DefaultHeader',
  title: `IN.DETAIL_HEADER_TITLE.${isInverterNode(inverterTypeIcon) ? inverterTypeIcon : 'HOME'}`,
  back: true,
  leftAction: goBack,
});
