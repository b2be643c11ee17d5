/*
 * Shows a saved garment with its picture, tags, suitable program and care symbols, and offers to
 * edit or remove it. The outer component resolves the garment from the route's id and supplies the
 * frame, while the inner one renders only when the garment exists. What the inner part offers
 * depends on whether the dashboard is open beneath: without it, the person can also switch the
 * unit and choose a machine.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { unitInSight } from '@/appliances/model/laundryUnits';
import type { GarmentLabel } from '@/services/model/records/garmentRecords';
import { UnitSwitch } from '../../laundry/components/UnitSwitch';
import { GarmentProgram } from './components/GarmentProgram';
import { MachineChoice } from './components/MachineChoice';
import { RemoveGarmentDialog } from './components/RemoveGarmentDialog';
import { symbolIcons } from './components/symbolIcons';
import { knownSymbols } from './model/careSymbols';
import { garmentPicture } from './model/garmentKinds';
import { useGarment } from './useGarment';

function Garment({ garment }: { garment: GarmentLabel }) {
  // Derived from the open routes rather than from a parameter. It's true when the dashboard isn't
  // open, so no machine has been picked there and the page has to offer the choice itself.
  const isFromHome = !NavigationService.isOpen(Screen.ApplianceDashboardWithTab);
  const macAddress = useMacAddress();
  // Without a unit this is falsy, and the switch between units is left out.
  const unit = useFromAppliance(unitInSight);
  // The same filtered list feeds the program suggestion and the care label section, so both rest
  // on the same symbols. With an empty list the section disappears, but the program part is still
  // rendered. Choosing a machine further down replaces this route with the same garment id and the
  // chosen appliance, so the choices don't pile up in the back stack.
  const symbols = knownSymbols(garment.symbols);
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Picture source={garmentPicture(garment.kind)} width={96} height={96} borderRadius={16} />
        <Box flex={1} gap={4}>
          <SectionTitle variant="title_md">{garment.name}</SectionTitle>
          <Typography variant="body_md_regular">{garment.tags?.join(' · ')}</Typography>
        </Box>
      </Box>
      {isFromHome && !!unit && <UnitSwitch macAddress={macAddress} unit={unit} />}
      <GarmentProgram symbols={symbols} />
      {symbols.length > 0 && (
        <PageSection title={translate('WARDROBE.CARE_LABEL')}>
          <List.Item>
            {symbols.map((symbol) => (
              <Item.Info
                key={symbol}
                title={translate(`WARDROBE.SYMBOL.${symbol}`)}
                leadingIcon={{ iconMonochromeName: symbolIcons[symbol] }}
              />
            ))}
          </List.Item>
        </PageSection>
      )}
      {isFromHome && (
        <MachineChoice
          onChoose={(chosen) =>
            NavigationService.replace('GarmentDetailView', { id: garment.id, activeApplianceId: chosen })
          }
        />
      )}
    </>
  );
}

export function GarmentScreen() {
  const { id } = useKuvRoute<'GarmentDetailView'>().params;
  // While there is no garment, the waiting props are spread into the frame and the edit action is
  // absent. Once it's there, the spread adds nothing and the content appears.
  const { garment, waiting } = useGarment(id);
  // The dialog is mounted only while this is true, so each opening starts with fresh state. It's
  // rendered beside the frame, not inside its content.
  const [isRemoving, setIsRemoving] = useState(false);
  return (
    <>
      <PageFrame
        title={translate('WASHING_CMD&CTRL.HEADER_NAME.GARMENT_DETAILS')}
        {...(!garment && waiting)}
        action={
          garment && {
            iconMonochromeName: 'icon.common.edit',
            accessibilityLabel: translate('WASHING_CMD&CTRL.GARMENT_DETAILS.EDIT'),
            // Only the id is handed over; the edit page looks the garment up itself.
            onPress: () => NavigationService.navigate('EditGarment', { id }),
          }
        }
      >
        {garment && <Garment garment={garment} />}
        <ActionButton
          variant="ghost"
          label={translate('WARDROBE.REMOVE')}
          iconMonochromeName="icon.cross.delete"
          isFullWidth
          onPress={() => setIsRemoving(true)}
          testID="remove-garment"
        />
      </PageFrame>
      {isRemoving && <RemoveGarmentDialog id={id} onClose={() => setIsRemoving(false)} />}
    </>
  );
}
