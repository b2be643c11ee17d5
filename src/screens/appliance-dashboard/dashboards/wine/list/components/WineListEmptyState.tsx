/*
 * Fills the place of a list without wines with three drawn bottles, a text and one button. The
 * caller decides what the button does, so the same component serves for adding a wine and for
 * showing all wines again.
 */
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { Bottle } from '../../components/Bottle';

/**
 * Bottle heights by wine type, drawn in this order and aligned at the bottom, so that the red one
 * stands out in the middle.
 */
const drawn = { WHITE: 120, RED: 150, ROSÉ: 120 };

interface WineListEmptyStateProps {
  /** Text keys. */
  text: string;
  /**
   * If left out, the label is the default one for an empty list.
   */
  button?: string;
  onPress: () => void;
}

/** Shown if there are no wines, with a suggestion of what to do. */
export const WineListEmptyState = ({
  text,
  button = 'WC.WINE_LIST.EMPTY_STATE_BUTTON',
  onPress,
}: WineListEmptyStateProps) => (
  <Box alignItems="center" gap={20} paddingVertical={24}>
    <Box flexDirection="row" alignItems="flex-end">
      {Object.entries(drawn).map(([type, height]) => (
        <Bottle key={type} type={type} height={height} />
      ))}
    </Box>
    <Typography variant="body_md_regular" textAlign="center">
      {translate(text)}
    </Typography>
    <View>
      <ActionButton label={translate(button)} onPress={onPress} testID="from-empty-list" />
    </View>
  </Box>
);
