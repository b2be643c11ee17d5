/*
 * Shows recommended programs as a row of cards that scrolls sideways, under an optional title and
 * subtitle. The caller has already matched the recommendations with its list, so each entry pairs
 * a program that can be opened with the picture chosen for it.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { ProgramListEntry, ProgramsInEvidence as Featured } from '../../model/ProgramListEntry';

/**
 * Title and subtitle are translation keys and not finished texts.
 */
interface ProgramsInEvidenceProps extends Pick<Featured, 'title' | 'subtitle' | 'programs'> {
  onOpen: (program: ProgramListEntry) => void;
}

/** A shelf of programs that the maker recommends, each with its picture. */
export function ProgramsInEvidence({ title, subtitle, programs, onOpen }: ProgramsInEvidenceProps) {
  // Without programs the headings go too, so no title is left standing above an empty row.
  if (programs.length === 0) return null;
  // The double negation turns an empty title into false. React Native allows text only inside a
  // text component, so a bare string must not end up directly in the View.
  return (
    <View style={styles.section}>
      {!!title && (
        <Typography variant="title_xs" headingLevel={3}>
          {translate(title)}
        </Typography>
      )}
      {!!subtitle && <Typography variant="body_sm_regular">{translate(subtitle)}</Typography>}
      <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.shelf}>
        {programs.map(({ program, imagePath }) => (
          <CardFrame
            key={program.key}
            width={148}
            borderRadiusKey="kuv_sem_border_radius_lg"
            onPress={() => onOpen(program)}
          >
            <Picture source={contentPicture('article', imagePath)} height={72} />
            <Typography variant="body_sm_bold" numberOfLines={2} style={styles.name}>
              {program.title}
            </Typography>
          </CardFrame>
        ))}
      </DSScrollView>
    </View>
  );
}

/**
 * The name carries its own padding, so that the picture above it can reach the edges of the card.
 */
const styles = StyleSheet.create({
  section: { gap: 2, paddingVertical: 8 },
  shelf: { gap: 10, paddingTop: 6 },
  name: { padding: 10 },
});
