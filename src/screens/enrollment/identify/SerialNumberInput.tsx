/*
 * Renders a row of single-character text fields that act as one input. The characters, their
 * states and the next focus are in SerialCells, which the parent owns; each edit is computed by
 * changeCell or fillCells and reported through onChange. Locally there are just the field
 * references, needed to move the focus, and the index of the active cell.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { FieldOutline } from '@/_shared/design-system/components/input/FieldOutline';
import { useFont } from '@/_shared/design-system/components/useFont';
import { translate } from '@/app/core/translate';
import { changeCell, fillCells, type SerialCells } from '../model/serialCells';

/**
 * Applies to iOS alone. Other platforms get the visible-password keyboard, whatever cells.keyboard
 * says.
 */
const keyboardOnIos = { digits: 'numbers-and-punctuation', letters: 'default' } as const;

interface SerialNumberInputProps {
  cells: SerialCells;
  /** What is wrong with the marked cells. */
  problem: string;
  onChange: (cells: SerialCells) => void;
}

/** A cell for each character, in groups of four as on the label. */
export function SerialNumberInput({ cells, problem, onChange }: SerialNumberInputProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const font = useFont({ variant: 'body_md_bold' });
  const fields = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);
  const [active, setActive] = useState<number>();

  // Reports the new cells and then moves the focus to where they ask for it. An undefined focus
  // means that no cell is to follow, so the edited one is blurred. The comparison is with
  // undefined because cell 0 is a valid target.
  function take(changed: SerialCells, index: number) {
    onChange(changed);
    if (changed.focus === undefined) fields.current[index]?.blur();
    else fields.current[changed.focus]?.focus();
  }

  function type(index: number, text: string) {
    // If the cell isn't empty, the event's text contains both the old and the new character.
    const old = cells.serial[index] ?? '';
    // With "3" in the cell and "7" typed, the text is "37" or "73", depending on the cursor, and
    // "7" remains. Typing the same character gives "33" and leaves "3", as replace removes the
    // first match.
    const typed = text.length === 2 && old ? text.replace(old, '') : text;
    // More than one character means pasted text, which is spread from this cell onwards. An empty
    // text, after deleting, goes to changeCell and clears the cell.
    take(typed.length > 1 ? fillCells(cells, index, typed) : changeCell(cells, index, typed), index);
  }

  // The wider gap goes before cells 4 and 12, as 4 % 8 and 12 % 8 are both 4. Cell 8 needs none
  // because it starts a new row.
  return (
    <View style={styles.cells}>
      {cells.serial.map((character, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- the cells are their places
        <View key={index} style={[styles.place, index % 8 === 4 && styles.nextGroup]}>
          <View style={[styles.cell, { backgroundColor: colors.kuv_sem_color_surface_containerLow }]}>
            <TextInput
              ref={(field) => void (fields.current[index] = field)}
              value={character}
              onChangeText={(text) => type(index, text)}
              onKeyPress={({ nativeEvent: { key } }) => {
                // Backspace in an empty cell changes no text, so onChangeText doesn't report it.
                // It clears the cell before instead; the first cell has none.
                if (key === 'Backspace' && !character && index > 0) take(changeCell(cells, index - 1, ''), index);
              }}
              onFocus={() => setActive(index)}
              onBlur={() => setActive(undefined)}
              autoFocus={index === 0}
              selectTextOnFocus
              autoCapitalize="characters"
              autoCorrect={false}
              keyboardType={Platform.OS === 'ios' ? keyboardOnIos[cells.keyboard] : 'visible-password'}
              accessibilityLabel={translate('ENROLLMENT_COMMON.SERIAL.CELL', { place: index + 1 })}
              accessibilityHint={cells.states[index] === 'error' ? problem : undefined}
              aria-invalid={cells.states[index] === 'error'}
              testID={`serial-${index}`}
              allowFontScaling={false}
              style={[font, styles.field, { color: colors.kuv_sem_color_onSurface_primary }]}
            />
            <FieldOutline isActive={index === active} hasError={cells.states[index] === 'error'} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Eight places of 12% and one gap of 3.9% make 99.9%, so the ninth cell wraps. Wider values would
 * break the rows of two groups.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, width: '100%', maxWidth: 400, alignSelf: 'center' },
  place: { width: '12%', paddingHorizontal: 2 },
  nextGroup: { marginStart: '3.9%' },
  cell: { borderRadius: 8 },
  field: { height: 52, width: '100%', padding: 0, textAlign: 'center', outlineWidth: 0 },
});
