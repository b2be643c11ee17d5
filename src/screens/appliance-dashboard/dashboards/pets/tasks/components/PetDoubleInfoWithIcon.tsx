/*
 * Shows one detail of a task as an icon beside a small title and a bold value. The row is a single
 * element for screen readers, which read the label built from the full texts, while the visible
 * texts are hidden from them.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import { trunc } from '@/app/frame/utils/model/valueUtils';
import type { DetailRow } from '../model/taskDetails';

/**
 * Applies to the title and the value separately.
 */
const LONGEST = 16;

/** A detail of a task. If the text is truncated, screen readers still get the whole one. */
export function PetDoubleInfoWithIcon({ title, subtitle, iconName, isWhole }: DetailRow) {
  // A detail marked as whole skips this limit and, below, the limit of one line as well, so it can
  // wrap.
  const shown = (text: string) => (isWhole ? text : trunc(text, LONGEST));
  return (
    <View accessible role="group" accessibilityLabel={`${title}: ${subtitle}`} style={styles.cell}>
      <IconSvgChar iconName={iconName} color={colors.veniceBlu} width={24} />
      <View style={styles.texts} aria-hidden>
        <Typography variant="body_sm_regular" numberOfLines={isWhole ? undefined : 1}>
          {shown(title)}
        </Typography>
        <Typography variant="body_md_bold" numberOfLines={isWhole ? undefined : 1}>
          {shown(subtitle)}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1 },
});
