import { translate } from '@/app/core/translate';

/** The label of a required field. */
export const mandatory = (key: string) => `${translate(key)} *`;
