import { translate } from '@/app/core/translate';

/** The label of a field that can't stay empty. */
export const mandatory = (key: string) => `${translate(key)} *`;
