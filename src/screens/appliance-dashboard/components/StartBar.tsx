import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { DashboardPage } from '../model/pages';
import { useSendCommand } from './useSendCommand';

interface Props {
  programName: string;
  program: CommandDefinition;
  isDisabled: boolean;
}

/** What can be done with the chosen program: start it, or keep it as a favourite. */
export function StartBar({ programName, program, isDisabled }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const isSending = useAppSelector((state) => loadersSlice.selectors.getLoader(state, 'sendCommand'));
  const send = useSendCommand();
  return (
    <View
      style={[styles.bar, { paddingBottom: bottom + 16, backgroundColor: colors.kuv_sem_color_surface_containerLow }]}
    >
      <Button.Icon
        variant="secondary"
        iconMonochromeName="icon.common.favorite-outline"
        accessibilityLabel={translate('APPLIANCE_DASHBOARD.KEEP')}
        onPress={() => NavigationService.navigate(DashboardPage.NewFavourite, { programName })}
        testID="keep-program"
      />
      <View style={styles.start}>
        <Button.Action
          isFullWidth
          variant="primaryBrand"
          label={translate('APPLIANCE_DASHBOARD.START')}
          isDisabled={isDisabled}
          isLoading={isSending}
          onPress={() => send('startProgram', { program })}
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
