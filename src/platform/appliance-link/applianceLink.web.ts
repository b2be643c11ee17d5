/*
 * Passes on the `link` of `nearby` unchanged as the browser's way to the appliance.
 */
import { nearby } from '../nearby/nearby';
import type { ApplianceLink } from './types';

export const applianceLink: ApplianceLink = nearby.link;
