/*
 * Draws a controlled search field: the text belongs to the caller, and only the focus and the
 * label's animation live here. The label is up while the field has focus or holds text. One
 * animated value, from 0 for down to 1 for up, drives its height, position and font size, so they
 * move together.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TextInput, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { useFont } from '@/_shared/design-system/components/useFont';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

/** A search field whose label moves up to make room for the text. */
export function DrawerSearch({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const [hasFocus, setHasFocus] = useState(false);
  // Made once by the state initializer, so that later renders go on with the same value and don't
  // restart the animation.
  const [rise] = useState(() => new Animated.Value(0));
  const { fontFamily } = useFont({ variant: 'body_md_regular' });
  const label = translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.SEARCH');
  const isUp = hasFocus || value !== '';

  useEffect(() => {
    // The native driver can't animate layout or font size, so it has to stay off.
    Animated.timing(rise, { toValue: Number(isUp), duration: 150, useNativeDriver: false }).start();
  }, [rise, isUp]);
  const between = (down: number, up: number) => rise.interpolate({ inputRange: [0, 1], outputRange: [down, up] });
  // Halfway up, at 0.5, top is 9 and the font size 14. The start of 39 leaves room for the icon,
  // which is gone while the field has focus; with text but no focus it returns below the raised
  // label.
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

/**
 * The label ignores presses, so that a tap on it reaches the input.
 */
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
