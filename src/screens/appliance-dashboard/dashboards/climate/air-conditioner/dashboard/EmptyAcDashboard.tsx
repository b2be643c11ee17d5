/*
 * Shows an empty state with one button that leads to the programs. The caller decides whether that
 * button works, and a disabled one gives the offline text as its reason.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ProgramsTab } from '../model/ProgramsTab';

/** Shown for a unit or a group for which no program has been chosen yet. */
export const EmptyAcDashboard = ({
  canGoToPrograms,
  style,
}: {
  /**
   * False disables the button. The offline reason is fixed, so it fits when the missing connection
   * is what stops the user.
   */
  canGoToPrograms: boolean;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={style}>
    <EmptyState
      illustrationName="NO_PINNED"
      title={translate('AC.DASHBOARD.EMPTY_STATE_LAST_WORKING_TITLE')}
      button={{
        label: translate('AC.DASHBOARD.EMPTY_STATE_LAST_WORKING_BUTTON').toLocaleUpperCase(),
        isDisabled: !canGoToPrograms,
        disabledReason: translate('APPLIANCE_DASHBOARD.OFFLINE_TITLE'),
        // The tab is passed explicitly, so the programs screen is asked for its list of programs.
        onPress: () => NavigationService.navigate(Screen.AirConditionerPrograms, { tabView: ProgramsTab.programs }),
      }}
    />
  </View>
);
