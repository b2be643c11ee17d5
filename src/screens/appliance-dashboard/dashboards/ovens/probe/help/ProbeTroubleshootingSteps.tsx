/*
 * Lists three numbered steps for an oven that finds no probe, under an optional heading with an
 * explanation. The numbers come from the list component, which is told to leave out the dotted
 * line.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { VerticalDottedList } from './VerticalDottedList';

interface ProbeTroubleshootingStepsProps {
  /**
   * Drops the heading and the explanation with it, so title and style then have no effect.
   */
  onlySteps?: boolean;
  /**
   * An empty title counts as missing and gives way to the default one.
   */
  title?: string;
  /** The heading's style. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The order here decides the numbers on the page. Each key also serves as the React key, so none
 * may appear twice.
 */
const steps = [
  'OV.PROBE_PAIRING.BRUMAFELL_STEP_1',
  'OV.PROBE_PAIRING.BRUMAFELL_STEP_2',
  'OV.PROBE_PAIRING.BRUMAFELL_STEP_3',
];

/** Instructions for when an oven doesn't detect a probe. */
export const ProbeTroubleshootingSteps = ({ onlySteps, title, style }: ProbeTroubleshootingStepsProps) => (
  <View>
    {!onlySteps && (
      <View style={[styles.heading, style]}>
        <SectionTitle variant="title_md">{title || translate('OV.PROBE_PAIRING.NO_PROBE_DETECTED')}</SectionTitle>
        <Typography variant="body_md_regular">{translate('OV.PROBE_PAIRING.UNPAIRED_INFO_TROUBLESHOOTING')}</Typography>
      </View>
    )}
    <VerticalDottedList noDots customStyle={styles.content}>
      {steps.map((key) => (
        <Typography key={key} variant="body_md_regular" lineHeight={22}>
          {translate(key)}
        </Typography>
      ))}
    </VerticalDottedList>
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: 8, marginBottom: 24 },
  content: { marginLeft: 8 },
});
