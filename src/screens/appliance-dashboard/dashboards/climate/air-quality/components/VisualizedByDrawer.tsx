/*
 * A bottom sheet with two radio buttons, for week and month, and a confirm button. It holds no
 * state: each press only calls the parent, which has to update the flags and pass them back before
 * the selection visibly changes. Confirming takes no argument, so the parent must remember the
 * selection itself.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { RadioButton } from '@/_shared/kuv-ui/components/selection/RadioButton';
import { translate } from '@/app/core/translate';

interface VisualizedByDrawerProps {
  visible: boolean;
  closeAction: () => void;
  /**
   * Each button shows its own flag, so the caller has to keep this one and `selectedAQIMonth`
   * opposite.
   */
  selectedAQIWeek: boolean;
  onPressWeekBtn: () => void;
  selectedAQIMonth: boolean;
  onPressMonthBtn: () => void;
  confirmFilters: () => void;
}

const sideBySide = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 48 } as const;

/**
 * `memo` skips rendering only if the callbacks keep their identity between the parent's renders.
 */
export const VisualizedByDrawer = memo(function VisualizedByDrawer(props: VisualizedByDrawerProps) {
  const title = translate('AS.AQI_INDOOR.VISUALIZED_BY');
  return (
    <BottomSheet.Standard
      isVisible={props.visible}
      title={title}
      onClose={props.closeAction}
      primaryButton={{
        label: translate('WC.APPLIANCE_INFORMATIONS.BUTTON_MODAL_CONFIRM'),
        onPress: props.confirmFilters,
        testID: 'confirm-option',
      }}
    >
      <View role="radiogroup" aria-label={title} style={sideBySide}>
        <RadioButton
          value="WEEK"
          title={translate('AP.AIR_QUALITY.BY_WEEK')}
          selected={props.selectedAQIWeek}
          onPress={props.onPressWeekBtn}
        />
        <RadioButton
          value="MONTH"
          title={translate('AP.AIR_QUALITY.BY_MONTH')}
          selected={props.selectedAQIMonth}
          onPress={props.onPressMonthBtn}
        />
      </View>
    </BottomSheet.Standard>
  );
});
