/*
 * Chooses the layout of a freezer's drawing, the one defined here for a single door or else
 * pelvaMonodoorSkeu, and applies it to the assets.
 */
import type { Assets } from '@/services/configuration/model/Configuration';
import { layoutOf, MONODOOR, pelvaMonodoorSkeu } from '../../dashboard/model/skeumorphicsDataREF';

const UPPER = `${MONODOOR}.UPPER`;

const singleDoor = layoutOf({
  offline: MONODOOR,
  error: UPPER,
  default: `${MONODOOR}_UPPER`,
  zones: { upper: UPPER, freezer: UPPER, lower: MONODOOR, fridge: MONODOOR },
  isAnimated: true,
});

export const skeumorphicsDataFRE = (assets: Assets | undefined, isMonodoor: boolean) =>
  (isMonodoor ? singleDoor : pelvaMonodoorSkeu)(assets);
