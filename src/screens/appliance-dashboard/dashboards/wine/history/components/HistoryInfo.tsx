/*
 * Shows a legend of the history's icons in a bottom sheet, with one row for each entry of
 * `dataWineInfoDrawer`. An entry has only one text key: the description's key is made by adding
 * `_DESCRIPTION` to the title's, so a new entry needs both texts. The title is the React key too
 * and must be unique.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import { translate } from '@/app/core/translate';
import { dataWineInfoDrawer } from '../model/dataWineInfoDrawer';

/** Explains the icons in the history. */
export const HistoryInfo = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <BottomSheet.Standard isVisible={isVisible} title={translate('WC.WINE_HISTORY.ABOUT')} onClose={onClose}>
    {dataWineInfoDrawer.map(({ title, icon }) => (
      <View key={title} style={styles.row}>
        <Glyph name={icon} style={styles.icon} />
        <View style={styles.texts}>
          <Typography variant="body_md_bold">{translate(title)}</Typography>
          <Typography variant="body_sm_regular" color={colors.doveGrey}>
            {translate(`${title}_DESCRIPTION`)}
          </Typography>
        </View>
      </View>
    ))}
  </BottomSheet.Standard>
);

/**
 * `flex: 1` gives the texts the width that the icon leaves, so that a long description wraps
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { fontSize: 40, color: colors.veniceBlu },
  texts: { flex: 1 },
});
