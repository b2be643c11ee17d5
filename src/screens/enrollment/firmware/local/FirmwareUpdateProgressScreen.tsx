import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { SimpleProgressiveBar } from '@/_shared/kuv-ui/components/visuals/SimpleProgressiveBar';
import { dateText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { UpdateSign } from '@/generated/icons/firmware';
import { progressOf } from './model/updateSteps';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';

const { selectors } = firmwareUpdateSlice;

interface FirmwareDownloadCardProps {
  iconName: AnyIcon;
  title: string;
  percentageOfCompletion: number;
  style?: StyleProp<ViewStyle>;
}

const FirmwareDownloadCard = ({ iconName, title, percentageOfCompletion, style }: FirmwareDownloadCardProps) => (
  <Box backgroundColorKey="kuv_sem_color_surface_containerLow" style={[styles.card, style]}>
    <IconMonochrome name={iconName} color="#45B643" />
    <Box flex={1} gap={8}>
      <Typography variant="body_md_bold">{title}</Typography>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <View style={styles.bar}>
          <SimpleProgressiveBar variant="COLORED" percentageOfCompletion={percentageOfCompletion} />
        </View>
        <Typography variant="body_sm_bold">{withUnit(percentageOfCompletion, '%')}</Typography>
      </Box>
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 10, ...shadows.medium },
  bar: { flex: 1 },
});

/** The steps that a running update has completed. The previous page shows the result. */
export function FirmwareUpdateProgressScreen() {
  const activities = useAppSelector(selectors.getActionList);
  const isRunning = useAppSelector(selectors.getFirmwareUpdateLoader);
  const isFocused = useIsFocused();
  const { percentage, next } = progressOf(activities);
  useEffect(() => {
    if (isFocused && !isRunning) NavigationService.goBack();
  }, [isFocused, isRunning]);

  return (
    <PageFrame title={translate('ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE')}>
      <FirmwareDownloadCard iconName={UpdateSign} title={translate(next)} percentageOfCompletion={percentage} />
      {activities.length > 0 && (
        <PageSection title={translate('LOCAL_UPDATE.ACTIVITIES')}>
          <List.Item>
            {activities.map(({ action, timestamp }) => (
              <Box key={action} paddingHorizontal={16} paddingVertical={12}>
                <Typography variant="body_sm_regular">{dateText(timestamp, { timeStyle: 'medium' })}</Typography>
                <Typography variant="body_md_bold">{translate(action)}</Typography>
              </Box>
            ))}
          </List.Item>
        </PageSection>
      )}
    </PageFrame>
  );
}
