import type { TextVariables } from '@/app/core/translate';

/** Shows a text as a toast. */
export type Tell = (key: string, variables?: TextVariables) => void;
