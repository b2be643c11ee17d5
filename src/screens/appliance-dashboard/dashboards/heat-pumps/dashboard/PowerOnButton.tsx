import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Pulse } from '@/_shared/design-system/components/layout/Pulse';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

interface PowerOnButtonProps {
  turnOnAppliance: () => void;
  /** Shows an animation while the heat pump is being switched on. */
  turnOnPulseLoader: boolean;
}

export function PowerOnButton({ turnOnAppliance, turnOnPulseLoader }: PowerOnButtonProps) {
  const button = (
    <Button.Power
      onPress={turnOnAppliance}
      isDisabled={turnOnPulseLoader}
      accessibilityLabel={translate('ATW.DASHBOARD.TURN_ON')}
    />
  );
  return (
    <View style={styles.content}>
      {turnOnPulseLoader ? <Pulse>{button}</Pulse> : button}
      <View style={turnOnPulseLoader && styles.hidden}>
        <Typography variant="body_md_regular" textAlign="center">
          {translate('ATW.DASHBOARD.OFF_DESCRIPTION')}
        </Typography>
      </View>
      <Shield />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, alignItems: 'center' }, hidden: { opacity: 0 } });
