/*
 * Draws a bottle beside a prompt and a button, where one flag selects both the texts and the
 * bottle: rosé for the taste survey, red for a first wine. The card decides nothing about when it
 * appears or where the button leads; its parent does both.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { translate } from '@/app/core/translate';
import { Bottle } from '../../components/Bottle';
import { getBehavioralTutorialData } from '../model/invitations';

interface BehavioralCardProps {
  /** Suggests the taste survey; if false, adding a first wine. */
  isProfiling: boolean;
  onPress: () => void;
}

/** Suggests a missing step, with which the app can offer more functions. */
export function BehavioralCard({ isProfiling, onPress }: BehavioralCardProps) {
  const { title, buttonText } = getBehavioralTutorialData(isProfiling);
  return (
    <CardView style={styles.card}>
      <Bottle type={isProfiling ? 'ROSÉ' : 'RED'} height={96} />
      <View style={styles.column}>
        <Typography variant="body_md_bold">{translate(title)}</Typography>
        <View style={styles.button}>
          <ActionButton size="sm" label={translate(buttonText)} onPress={onPress} testID="wc-invitation" />
        </View>
      </View>
    </CardView>
  );
}

/**
 * The row around the button keeps it as wide as its label, since a child of a column would be
 * stretched to the full width by default.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  column: { flex: 1, gap: 12 },
  button: { flexDirection: 'row' },
});
