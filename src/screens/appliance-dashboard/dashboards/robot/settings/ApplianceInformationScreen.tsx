/*
 * Shows the active robot's drawing, name and model data, with links to an explanation, to renaming
 * and to support. The appliance record feeds the whole screen: its label appears under the drawing
 * and again in the entry for renaming, and factsOf turns it into the rows of data. Only whether
 * the explanation is open is kept as local state.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { InfoDrawerModal } from '@/_shared/kuv-ui/components/visuals/InfoDrawerModal';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { factsOf } from '../../../model/factsOf';
import { useIsShared } from '../../../settings/info/useIsShared';

const { navigate } = NavigationService;

/** The active robot's model data. */
export function ApplianceInformationScreen() {
  const robot = useApplianceRecord();
  // For a shared robot only the entry for renaming is hidden. The data and the way to support
  // remain.
  const isShared = useIsShared();
  // Goes into factsOf along with the record. The resulting pairs hold a text key and a value, and
  // the text key is also the row's React key, so no two facts may share one.
  const today = useToday();
  const [isExplaining, setIsExplaining] = useState(false);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at each render, with or without a record.
  if (!robot) return null;
  // Derived at each render and not kept in state, so a new name shows as soon as the record has
  // it.
  const name = getApplianceLabel(robot);
  return (
    <PageFrame title={translate('RVC.INFORMATION.TITLE')}>
      <Box alignItems="center" gap={8}>
        <ApplianceDrawing type="RVC" size={176} />
        <Typography variant="title_sm">{name}</Typography>
      </Box>
      <Box gap={8}>
        <List.Item>
          {factsOf(robot, today).map(([title, value]) => (
            <Item.Inline key={title} title={translate(title)} feedback={value} />
          ))}
        </List.Item>
        <Button.Link label={translate('RVC.INFORMATION.WHERE')} onPress={() => setIsExplaining(true)} />
      </Box>
      <List.Item>
        <Item.Semantic
          isVisible={!isShared}
          title={translate('APPLIANCE_DASHBOARD.NAME')}
          description={name}
          leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
          interactionType="navigation"
          onPress={() => navigate('ApplianceName')}
        />
        <Item.Semantic
          title={translate('RVC.INFORMATION.HELP')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.help' }}
          interactionType="navigation"
          onPress={() => navigate(Screen.Support)}
        />
      </List.Item>
      <InfoDrawerModal
        visible={isExplaining}
        closeAction={() => setIsExplaining(false)}
        mainTitle={translate('RVC.INFORMATION.WHERE')}
        description={translate('RVC.INFORMATION.WHERE_DESCRIPTION')}
      />
    </PageFrame>
  );
}
