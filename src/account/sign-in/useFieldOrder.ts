import { useRef } from 'react';
import type { TextFieldProps } from '@/_shared/design-system/components/input/TextField';

/** The keyboard's return key leads from field to field, and sends the form only from the last one. */
export function useFieldOrder<Name extends string>(names: readonly Name[], send: () => void) {
  const inputs = useRef<Partial<Record<Name, { focus(): void } | null>>>({});
  return (name: Name) => {
    const next = names[names.indexOf(name) + 1];
    return {
      ref(input) {
        inputs.current[name] = input;
      },
      returnKeyType: next ? 'next' : 'go',
      // Else Android takes the keyboard away before the next field brings it back.
      blurOnSubmit: !next,
      onSubmitEditing: () => (next ? inputs.current[next]?.focus() : send()),
    } satisfies Partial<TextFieldProps>;
  };
}
