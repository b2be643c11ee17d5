import { StyleSheet } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SafeAreaPage } from '@/_shared/kuv-ui/components/SafeAreaPage';

/** A bare page, on which developers watch the connection at work in the log. */
export function MqttTestScreen() {
  return (
    <SafeAreaPage style={styles.page}>
      <Typography variant="body_md_regular">MQTT Test</Typography>
    </SafeAreaPage>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
