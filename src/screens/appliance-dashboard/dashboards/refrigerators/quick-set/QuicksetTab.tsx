/*
 * Draws the pressable quick set card of the dashboard, with a second row for the last used set. It
 * holds no state: the title and the press handler come from the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

interface Props {
  /**
   * Already translated. An empty string means that nothing was used yet, and the second row is
   * left out.
   */
  lastQuickSetTitle: string;
  /**
   * Should keep its identity between renders, as `QuickSetSection` ensures with `useCallback`; a
   * new function each time would defeat the `memo` below.
   */
  ctaShowModalQuickSet: () => void;
}

export const QuicksetTab = memo(function QuicksetTab({ lastQuickSetTitle, ctaShowModalQuickSet }: Props) {
  return (
    <CustomPressable onPress={ctaShowModalQuickSet} style={styles.card} testID="quick-set">
      <View style={styles.row}>
        <IconMonochrome name={GlyphMap['vokra317-temp-on']} size="sm" />
        <ItemCore
          title={translate('REF.GENERAL.AUTO_SET')}
          description={translate('PROGRAMS.REF.QUICK_SET_DESCRIPTION')}
        />
        <IconMonochrome name={GlyphMap['arrow-right']} size="sm" />
      </View>
      {!!lastQuickSetTitle && (
        <View style={[styles.row, styles.last]}>
          <ItemCore title={translate('REF.GENERAL.LAST_USED')} description={lastQuickSetTitle} />
        </View>
      )}
    </CustomPressable>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 10, backgroundColor: colors.solidWhite },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  last: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.disabled },
});
