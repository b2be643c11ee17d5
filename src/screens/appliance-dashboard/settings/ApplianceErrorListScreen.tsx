/*
 * Lists the fault codes of the open appliance, each with a link to the troubleshooting help for
 * that code. The codes and the time of the last news are both derived from the appliance, while
 * its reach decides how an empty list is worded. An appliance that can't be heard may have faults
 * nobody knows of, so the screen then says that none are known instead of that there are none.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { momentText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { errorCodesInSight, typeInSight } from '@/appliances/model/laundryUnits';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { faultCodesOf } from '@/screens/support/appliance-help/model/faults';
import { useReach } from '../components/useReach';
import { lastHeardOf } from '../model/factsOf';

/**
 * The code travels with the route, so the help screen can tell which fault was tapped.
 */
const openHelp = (errorCode: string) =>
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    errorCode,
  });

/** The faults that the open appliance reports, each with the way to its remedy. */
export function ApplianceErrorListScreen() {
  const today = useToday();
  // The selector also runs while there is no appliance, hence the guard before typeInSight. The
  // codes later serve as React keys, so they have to be distinct.
  const codes = useFromAppliance((appliance) =>
    faultCodesOf({ errorCode: errorCodesInSight(appliance) }, appliance && typeInSight(appliance)),
  );
  // An empty result hides the remark about the last update.
  const time = useFromAppliance((appliance) => momentText(appliance && lastHeardOf(appliance), today));
  const reach = useReach();
  // Filled into the description of the empty state.
  const moment = useLastKnown();
  // Besides the wording, this guards the key built from reach below: only OFFLINE and STALE go
  // into it, as in APPLIANCE_DASHBOARD.OFFLINE_DESCRIPTION. For any other reach the plain
  // description is used.
  const isOld = reach === 'OFFLINE' || reach === 'STALE';
  return (
    <PageFrame
      title={translate('DASHBOARD_FRAME.ERROR_LOG')}
      status={codes.length === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: isOld ? 'WIFI_UNAVAILABLE' : 'SUCCESS',
        title: translate(isOld ? 'APPLIANCE_SETTINGS.FAULTS.NONE_KNOWN' : 'APPLIANCE_SETTINGS.FAULTS.NONE'),
        description: translate(
          isOld ? `APPLIANCE_DASHBOARD.${reach}_DESCRIPTION` : 'APPLIANCE_SETTINGS.FAULTS.NONE_DESCRIPTION',
          { moment },
        ),
      }}
    >
      <Box gap={12}>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={8}>
          <Typography variant="body_md_bold">{translate('APPLIANCE_SETTINGS.FAULTS.REPORTED')}</Typography>
          {!!time && <Remark>{translate('APPLIANCE_SETTINGS.FAULTS.UPDATED', { time })}</Remark>}
        </Box>
        {codes.map((code) => (
          <List.Item key={code}>
            <Item.Info
              title={translate('APPLIANCE_SETTINGS.FAULTS.CODE', { code })}
              leadingIcon={{ iconMonochromeName: 'icon.cross.danger' }}
            />
            <CustomPressable accessibilityRole="link" onPress={() => openHelp(code)}>
              <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap={8} padding={16}>
                <Typography variant="body_sm_bold" colorKey="kuv_sem_color_accent_primary">
                  {translate('APPLIANCE_SETTINGS.FAULTS.DETAILS').toLocaleUpperCase()}
                </Typography>
                <Icon.Monochrome name="icon.common.arrow-forward" size="sm" colorKey="kuv_sem_color_accent_primary" />
              </Box>
            </CustomPressable>
          </List.Item>
        ))}
      </Box>
    </PageFrame>
  );
}
