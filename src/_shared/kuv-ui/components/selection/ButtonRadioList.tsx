/*
 * Turns the entries into rows of a radio group, each with its translated text and a radio mark at
 * the end. It remembers nothing: a press hands the entry to `onSelect`, and the mark moves only
 * when the parent passes the new `selectedId`. Pressing the row that is already checked reports it
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { TypedText } from '../visuals/TypedText';
import { ChoiceMark } from './ChoiceMark';

interface RadioEntry {
  /**
   * Also the React key, so it must be unique in the list. It's compared with `===`, so 1 doesn't
   * match '1'.
   */
  id: string | number;
  /** A key, or a text as it is. */
  text: string;
}

/**
 * Generic so that `onSelect` gives back the caller's own entry type, with its further fields.
 */
interface ButtonRadioListProps<Entry extends RadioEntry> {
  data: readonly Entry[];
  /**
   * Without it, or without a matching entry, no row is checked.
   */
  selectedId?: Entry['id'];
  onSelect: (entry: Entry) => void;
  accessibilityLabel?: string;
}

/** A white list of choices that exclude each other. */
export function ButtonRadioList<Entry extends RadioEntry>(props: ButtonRadioListProps<Entry>) {
  const { data, selectedId, onSelect, accessibilityLabel } = props;
  return (
    <View role="radiogroup" accessibilityLabel={accessibilityLabel} style={styles.list}>
      {data.map((entry, index) => (
        <CustomPressable
          key={entry.id}
          accessibilityRole="radio"
          accessibilityState={{ checked: entry.id === selectedId }}
          onPress={() => onSelect(entry)}
          style={[styles.row, index < data.length - 1 && styles.line]}
          pressableStyle={styles.pressed}
        >
          <TypedText type="SUBTITLE" style={styles.text}>
            {translate(entry.text)}
          </TypedText>
          <ChoiceMark
            kind="radio"
            selected={entry.id === selectedId}
            style={{ color: entry.id === selectedId ? colors.veniceBlu : colors.doveGrey }}
          />
        </CustomPressable>
      ))}
    </View>
  );
}

/**
 * `line` goes on all rows but the last: of three entries, the first two have it. It's inset by the
 * row's margin of 16, which the -16 in `pressed` offsets.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 10, backgroundColor: colors.solidWhite, ...shadows.medium },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    paddingVertical: 10,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.disabled },
  pressed: { marginHorizontal: -16, backgroundColor: colors.lightGrayAlpha2 },
  text: { flex: 1 },
});
