import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import { EndTimeButton } from '../../dashboard/EndTimeButton';
import type { StateInfo } from '../model/groupState';
import type { GroupStatus } from '../model/GroupStatus';

interface AcGroupHeaderButtonsProps {
  stateInfo?: StateInfo;
  groupStatus: GroupStatus;
  onPressSchedule: () => void;
}

export const AcGroupHeaderButtons = ({ stateInfo, groupStatus, onPressSchedule }: AcGroupHeaderButtonsProps) => (
  <View style={styles.row}>
    <View style={styles.schedule}>
      <Button.Action
        isFullWidth
        size="sm"
        variant="secondary"
        iconMonochromeName="icon.cross.schedule"
        label={translate('WH_CMD&CTRL.COMMANDS.SCHEDULE')}
        isDisabled={stateInfo?.disableButtons}
        disabledReason={stateInfo?.subtitle}
        onPress={onPressSchedule}
        testID="Schedule"
      />
    </View>
    {groupStatus === 'WORKING' && (
      <View style={styles.endTime}>
        <EndTimeButton isCompact />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', gap: 8 },
  schedule: { flexGrow: 1, maxWidth: '50%' },
  endTime: { flexGrow: 1, flexShrink: 1 },
});
