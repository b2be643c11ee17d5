import { StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';

/** Stands in place of the camera until it may be used: asks for it, or leads to the settings. */
export const CameraPermissionScreen = ({ headerVisible = true }: { headerVisible?: boolean }) => (
  <View style={[styles.page, headerVisible && styles.belowHeader]}>
    <PermissionGate permission="camera" reason={translate('KUV_UI.CAMERA.REASON')} illustrationName="CAMERA">
      {null}
    </PermissionGate>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', justifyContent: 'center', padding: 16 },
  belowHeader: { paddingTop: 120 },
});
