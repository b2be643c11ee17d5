/*
 * Offers known texts as chips below a text field. Typing and pressing a chip both go through
 * onChange, so the parent owns the value and the suggestions follow from it at each render.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { suggestionsFor } from '../model/suggestionsFor';

interface AutocompleteFieldProps {
  label: string;
  value: string;
  /** The texts that are suggested while typing. */
  known: readonly string[];
  onChange: (text: string) => void;
}

/** A text field with suggestions from earlier entries. */
export function AutocompleteField({ label, value, known, onChange }: AutocompleteFieldProps) {
  // A pressed chip replaces the whole value. The texts also serve as keys, so they have to differ.
  const suggestions = suggestionsFor(value, known);
  return (
    <Box gap={8}>
      <TextField label={label} value={value} maxLength={60} onChange={onChange} />
      {suggestions.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap={8}>
          {suggestions.map((text) => (
            <Chips key={text} label={text} onPress={() => onChange(text)} />
          ))}
        </Box>
      )}
    </Box>
  );
}
