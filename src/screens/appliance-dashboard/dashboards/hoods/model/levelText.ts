/*
 * Joins the translated word for the level with the speed.
 */
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';

export const levelText = (speed: string | undefined) => `${translate('HO.DASHBOARD.LEVEL')} ${numberText(speed)}`;
