/*
 * Shows a telephone-like pad with the digits, a cancel key and a submit key. It holds no state:
 * the parent passes the digits entered so far and gets the extended text back. What cancel and
 * submit do is left to the parent as well.
 */
import { StyleSheet, View } from 'react-native';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconBox } from '@/_shared/kuv-ui/components/round-buttons/IconBox';
import { translate } from '@/app/core/translate';

interface TvNumberPadProps {
  /** The digits that have been entered so far. */
  currentValue?: string;
  /**
   * Gets the whole new text, not just the pressed digit.
   */
  onKeyPress: (value: string) => void;
  onCancelPress: () => void;
  onSubmitPress: () => void;
}

const digits = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

export function TvNumberPad({ currentValue = '', onKeyPress, onCancelPress, onSubmitPress }: TvNumberPadProps) {
  // Appends to the text instead of calculating, so leading zeros are kept: after "0", a press on 7
  // gives "07". The length isn't limited here.
  const digit = (value: 0 | (typeof digits)[number]) => (
    <IconBox
      key={value}
      iconName={`number${value}`}
      iconColor={colors.mineShaft}
      accessibilityLabel={String(value)}
      onPress={() => onKeyPress(`${currentValue}${value}`)}
      style={styles.key}
      testID={`tv-digit-${value}`}
    />
  );
  return (
    <RepeatedTaps>
      <View style={[styles.pad, { direction: 'ltr' }]}>
        {digits.map(digit)}
        <IconBox
          iconName="cancel"
          iconSize={28}
          iconColor={colors.mineShaft}
          accessibilityLabel={translate('TV.INPUT.TAKE_BACK')}
          onPress={onCancelPress}
          style={styles.key}
          testID="tv-digits-cancel"
        />
        {digit(0)}
        <IconBox
          iconName="arrowRight"
          iconSize={32}
          iconColor={colors.veniceBlu}
          accessibilityLabel={translate('TV.INPUT.WATCH')}
          onPress={onSubmitPress}
          style={styles.key}
          testID="tv-digits-submit"
        />
      </View>
    </RepeatedTaps>
  );
}

/**
 * The width makes three keys fit in a row: 3 × 48 + 2 × 32 = 208. A change to the key size or the
 * gap must change it too, or the digits wrap at the wrong place and 0 no longer stands between
 * cancel and submit.
 */
const styles = StyleSheet.create({
  pad: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    width: 208,
    gap: 32,
    rowGap: 16,
  },
  key: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.pampas },
});
