import type { TextVariables } from '@/app/core/translate';

/** Shows a toast. `key` is a text key. */
export type Tell = (key: string, variables?: TextVariables) => void;
