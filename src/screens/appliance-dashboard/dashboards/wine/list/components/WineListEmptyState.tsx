import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { Bottle } from '../../components/Bottle';

const drawn = { WHITE: 120, RED: 150, ROSÉ: 120 };

interface WineListEmptyStateProps {
  /** Text keys. */
  text: string;
  button?: string;
  onPress: () => void;
}

/** Shown if there are no wines, with a suggestion of what to do. */
export const WineListEmptyState = ({
  text,
  button = 'WC.WINE_LIST.EMPTY_STATE_BUTTON',
  onPress,
}: WineListEmptyStateProps) => (
  <View style={styles.block}>
    <View style={styles.bottles}>
      {Object.entries(drawn).map(([type, height]) => (
        <Bottle key={type} type={type} height={height} />
      ))}
    </View>
    <Typography variant="body_md_regular" textAlign="center">
      {translate(text)}
    </Typography>
    <View>
      <ActionButton label={translate(button)} onPress={onPress} testID="from-empty-list" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 20, paddingVertical: 24 },
  bottles: { flexDirection: 'row', alignItems: 'flex-end' },
});
