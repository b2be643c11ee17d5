import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SimpleProgressiveBar } from '@/_shared/kuv-ui/components/visuals/SimpleProgressiveBar';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { StateInfo } from '../model/groupState';
import { openGroup } from '../openGroup';

interface AcGroupSubtitleProps {
  groupId: string;
  isLoading: boolean;
  isTemperatureChanging: boolean;
  stateInfo: StateInfo;
  /** The faulty member, and its error code. */
  applianceId?: string;
  errorCode?: string;
}

/**
 * The members' state, or the next scheduled event. It has a fixed height, so that the plus and minus buttons don't
 * move.
 */
export function AcGroupSubtitle({
  groupId,
  isLoading,
  isTemperatureChanging,
  stateInfo,
  ...fault
}: AcGroupSubtitleProps) {
  const isBusy = isLoading || isTemperatureChanging;
  const leadsToHelp = stateInfo.onPress === 'troubleshooting' && !isBusy;
  function openHelp() {
    // The help page makes the member the active appliance. Opening the group by its route first makes the way back lead
    // to it.
    openGroup(groupId);
    NavigationService.navigate(Screen.ApplianceHelp, {
      ...fault,
      tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
      buttonTextNext: 'GLOBALS.GENERAL.YES_NEXT',
      buttonTextDone: 'GLOBALS.GENERAL.OK_DONE',
    });
  }

  const text = (
    <Typography
      variant={leadsToHelp ? 'body_sm_bold' : 'body_sm_regular'}
      textAlign="center"
      colorKey={leadsToHelp ? 'kuv_sem_color_state_onErrorContainer' : undefined}
      style={[leadsToHelp && styles.link, isBusy && styles.hidden]}
      testID="group-subtitle"
    >
      {stateInfo.subtitle}
    </Typography>
  );
  return (
    <View style={styles.place}>
      {leadsToHelp ? (
        <CustomPressable accessibilityRole="link" onPress={openHelp}>
          {text}
        </CustomPressable>
      ) : (
        text
      )}
      {isBusy && (
        <SimpleProgressiveBar
          variant="LOADING"
          accessibilityLabel={translate('AC.DASHBOARD.PROCESSING')}
          style={styles.bar}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  hidden: { opacity: 0 },
  bar: { position: 'absolute', width: 160 },
});
