import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TextInput, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { matchesSearch } from '@/app/core/search';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { CheckRow } from '../../components/CheckRow';

/** A search field whose label moves up to make room for the text. */
function DrawerSearch({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const [hasFocus, setHasFocus] = useState(false);
  const [rise] = useState(() => new Animated.Value(0));
  const { fontFamily } = useFont({ variant: 'body_md_regular' });
  const label = translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.SEARCH');
  const isUp = hasFocus || value !== '';

  useEffect(() => {
    Animated.timing(rise, { toValue: Number(isUp), duration: 150, useNativeDriver: false }).start();
  }, [rise, isUp]);
  const between = (down: number, up: number) => rise.interpolate({ inputRange: [0, 1], outputRange: [down, up] });
  const place = { height: between(24, 16), top: between(14, 4), start: between(39, 12), fontSize: between(16, 12) };

  return (
    <View style={[styles.field, hasFocus && styles.focused]}>
      <Animated.Text
        aria-hidden
        style={[styles.label, place, { fontFamily, color: isUp ? colors.mineShaft : colors.doveGrey }]}
      >
        {label}
      </Animated.Text>
      {!hasFocus && (
        <View style={isUp && styles.belowLabel}>
          <IconMonochrome name="icon.common.search" />
        </View>
      )}
      <TextInput
        value={value}
        onChangeText={onChange}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        autoCorrect={false}
        selectionColor={colors.veniceBlu}
        accessibilityLabel={label}
        style={[styles.input, styles.belowLabel, { fontFamily }]}
      />
    </View>
  );
}

export interface SelectionRow {
  name: string;
  abbr?: string;
  isChosen: boolean;
  choose: () => void;
}

const ROW_HEIGHT = 48;

export function SelectionList({ rows, onChosen }: { rows: readonly SelectionRow[]; onChosen: () => void }) {
  const [search, setSearch] = useState('');
  const found = rows.filter(({ name, abbr = '' }) => matchesSearch(`${name} ${abbr}`, search));
  const nothing = found.length === 0 ? translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.NOT_FOUND') : undefined;
  return (
    <>
      <DrawerSearch value={search} onChange={setSearch} />
      {/* A fixed height, so that the search field doesn't move while the results change. */}
      <View role="radiogroup" style={{ minHeight: rows.length * ROW_HEIGHT }}>
        {found.map(({ name, abbr, isChosen, choose }, place) => (
          <CheckRow
            key={name}
            label={name}
            note={
              abbr && (
                <Typography variant="body_sm_regular" color={`${colors.veniceBlu}99`}>
                  {`(${abbr})`}
                </Typography>
              )
            }
            isChosen={isChosen}
            isLast={place === found.length - 1}
            height={ROW_HEIGHT}
            checkColor={colors.veniceBlu}
            onPress={() => {
              choose();
              onChosen();
            }}
          />
        ))}
        <Spoken role="status" text={nothing}>
          {nothing && <Typography variant="body_md_regular">{nothing}</Typography>}
        </Spoken>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 12,
  },
  focused: { borderColor: colors.veniceBlu },
  label: { position: 'absolute', pointerEvents: 'none' },
  belowLabel: { paddingTop: 16 },
  input: { flex: 1, height: '100%', color: colors.mineShaft, fontSize: 16, outlineWidth: 0, outlineStyle: 'solid' },
});
