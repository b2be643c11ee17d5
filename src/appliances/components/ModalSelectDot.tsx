/*
 * Draws a round dot whose colour comes from `getActivityColor`. The item decides the name and the
 * offline outline, while the freshness of the data is read from the active appliance in the store,
 * whichever item is passed.
 */
import { View } from 'react-native';
import { statusDotsStyle } from '@/_shared/design-system/model/legacyTheme';
import { useAppSelector } from '@/app/core/hooks';
import { useIsUpdateRecent } from '../hooks/useIsUpdateRecent';
import { getActiveApplianceLastShadowParameters } from '../state/activeAppliance';
import { getActivityColor, type StatusItem } from './model/getActivityColor';

/** The small dot that tells whether an appliance is connected. */
export function ModalSelectDot({ item }: { item?: StatusItem }) {
  const isUpdate = useIsUpdateRecent(useAppSelector(getActiveApplianceLastShadowParameters));
  // Without an item the dot counts as disconnected, both in this name and in the style below.
  const name = item?.online ? 'StatusConnected' : 'StatusDisconnected';
  const backgroundColor = getActivityColor({ item, isUpdate, type: 'modalDot' });
  return (
    <View
      role="img"
      testID={name}
      accessibilityLabel={name}
      style={[{ width: 10, height: 10, borderRadius: 5, backgroundColor }, !item?.online && statusDotsStyle.offline]}
    />
  );
}
