/*
 * Presents a finished Advice: the setting, the food it suits and, if needed, a notice about food
 * that doesn't belong together. Everything is derived from the advice prop, with noticeOf choosing
 * the text of the notice, so the component needs no state and makes no request.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Spoken } from '@/app/core/Spoken';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { getRenderSuggestedProgram } from '../zones/getRenderSuggestedProgram';
import { modeIconOf } from '../zones/model/modeIcons';
import { renderFoodIcon } from '../zones/renderFoodIcon';
import type { Advice } from './model/advice';

function noticeOf({ inside, toMove, isRecommended }: Advice) {
  // Only table advice for a room without the pro variant can get here unrecommended, as
  // adviceOfService always sets the flag and adviceOfTable gives a pro room no such advice. A
  // single category has nothing to be kept apart from, so it gets no warning.
  if (!isRecommended && inside.length > 1) return translate('REF.VISUAL_TAR_NIX.NOT_TOGETHER');
  // Staying food comes first, and the names and the flag below depend on that order. With one
  // category staying and two moving, first is the one that stays and second is the first that
  // moves.
  const all = [...inside, ...toMove];
  const [first, second] = all;
  // A sentence about moving needs food on both sides. Once both lists have an entry, first and
  // second exist, and their checks only narrow the types.
  if (toMove.length === 0 || inside.length === 0 || !first || !second) return undefined;
  // The flag is true if at least two categories stay, in which case first and second are both
  // staying food.
  const rows = getRenderSuggestedProgram(all, inside.length > 1, first.name, second.name);
  return translate('REF.VISUAL_TAR_NIX.MOVE', { staying: rows.firstRow, moving: rows.secondRow });
}

/** The suggested setting for the selected food, and warnings if it shouldn't be stored together. */
export function TarNixPlusSuggested({ advice }: { advice: Advice }) {
  // Advice for a pro room has no mode or mode name, so the card falls back to the temperature icon
  // and the temperature itself.
  const { mode, modeName, celsius, inside } = advice;
  // The same text is passed to Spoken and shown on screen, so the two can't drift apart. If it is
  // undefined, the whole block is left out.
  const notice = noticeOf(advice);
  return (
    <Box gap={12}>
      <Typography variant="body_md_bold" headingLevel={3}>
        {translate('REF.VISUAL_TAR_NIX.SUGGESTED')}
      </Typography>
      <View style={[styles.card, styles.program]} testID="tar-nix-suggestion">
        <IconMonochrome name={mode ? modeIconOf(mode) : 'icon.cross.temperature'} size="md" color={colors.veniceBlu} />
        <Typography variant="title_xs">{modeName ? translate(modeName) : temperatureText(celsius)}</Typography>
      </View>

      <Typography variant="body_md_bold" headingLevel={3}>
        {translate('REF.VISUAL_TAR_NIX.FOR_FOOD')}
      </Typography>
      <View style={styles.card}>
        {inside.map(({ id, name }, index) => (
          <View key={id} style={[styles.food, index > 0 && styles.line]}>
            {renderFoodIcon(name)}
            <Typography variant="title_xs">{translate(name)}</Typography>
          </View>
        ))}
      </View>

      {!!notice && (
        <Spoken text={notice} style={styles.notice}>
          <IconMonochrome name="icon.cross.info" size="sm" />
          <Typography variant="body_sm_regular" style={styles.words}>
            {notice}
          </Typography>
        </Spoken>
      )}
    </Box>
  );
}

/**
 * The line style is applied from the second food on, so three foods get two separators. The flex
 * of words lets a long notice wrap beside its icon.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, borderWidth: 1, borderColor: colors.disabled, backgroundColor: colors.solidWhite },
  program: { flexDirection: 'row', alignItems: 'center', gap: 9, minHeight: 55, paddingHorizontal: 15 },
  food: { flexDirection: 'row', alignItems: 'center', gap: 20, marginHorizontal: 15, paddingVertical: 10 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.disabled },
  notice: { flexDirection: 'row', gap: 10, padding: 10, borderRadius: 10, backgroundColor: colors.pampas },
  words: { flex: 1 },
});
