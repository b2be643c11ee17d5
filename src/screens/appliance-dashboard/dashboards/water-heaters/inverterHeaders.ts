/*
 * Builds the header of an inverter's detail page, with a title that depends on the icon type in
 * the route's parameters.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack } = NavigationService;

/**
 * Other types get the title for HOME.
 */
const INVERTER_PARTS = ['INVERTER_INFO', 'GRID', 'SOLAR_ENERGY', 'BATTERY'];

export const inverterDetail: RouteHeader = ({ inverterTypeIcon }) => ({
  kind: 'DefaultHeader',
  title: `IN.DETAIL_HEADER_TITLE.${INVERTER_PARTS.includes(inverterTypeIcon) ? inverterTypeIcon : 'HOME'}`,
  back: true,
  leftAction: goBack,
});
