import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Lets the last key of the keyboard lead from field to field; `field(n)` are inputs of the n-th one. */
export function useFieldOrder() {
  const fields = useRef<(TextInputInstance | null)[]>([]);
  return (n: number) => ({
    ref: (field: TextInputInstance | null) => {
      fields.current[n] = field;
    },
    returnKeyType: 'next' as const,
    submitBehavior: 'submit' as const,
    onSubmitEditing: () => fields.current[n + 1]?.focus(),
  });
}
