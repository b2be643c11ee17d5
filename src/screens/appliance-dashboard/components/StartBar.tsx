import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { usePlainStart } from './usePlainStart';

interface Props {
  programName: string;
  program: CommandDefinition;
  isDisabled: boolean;
}

/** What can be done with the chosen program: start it, or keep it as a favourite. */
export function StartBar({ programName, program, isDisabled }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const { start, isStarting } = usePlainStart();
  return (
    <View
      style={[styles.bar, { paddingBottom: bottom + 16, backgroundColor: colors.kuv_sem_color_surface_containerLow }]}
    >
      <Button.Icon
        variant="secondary"
        iconMonochromeName="icon.common.favorite-outline"
        accessibilityLabel={translate('APPLIANCE_DASHBOARD.KEEP')}
        onPress={() => NavigationService.navigate('NewFavourite', { programName })}
        testID="keep-program"
      />
      <View style={styles.start}>
        <Button.Action
          isFullWidth
          variant="primaryBrand"
          label={translate('APPLIANCE_DASHBOARD.START')}
          isDisabled={isDisabled}
          isLoading={isStarting}
          onPress={() => start({ definition: program })}
          testID="start-program"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  start: { flex: 1 },
});
