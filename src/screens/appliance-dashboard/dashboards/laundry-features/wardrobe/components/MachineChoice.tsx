/*
 * Lists the other appliances that take garments, and reports the address of the pressed one to the
 * caller. The selector reduces the appliances to a map from address to label, from which the rows
 * are built. Choosing has no effect of its own here, as what follows is up to onChoose.
 */
import { shallowEqual } from 'react-redux';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { takesGarments } from '../model/takesGarments';

/**
 * The active appliance is left out. The result is a flat object of strings, because it is new on
 * each call and has to be comparable by its entries.
 */
const getNames = (state: AppState) =>
  Object.fromEntries(
    Object.values(appliancesSlice.selectors.getAppliances(state))
      .filter(({ applianceTypeName }) => takesGarments(applianceTypeName))
      .filter(({ macAddress }) => macAddress !== appliancesSlice.selectors.getActiveApplianceId(state))
      .map((appliance) => [appliance.macAddress, getApplianceLabel(appliance)]),
  );

/** Lets the person choose one of their other washers and dryers, if the garment wasn't opened from an appliance. */
export function MachineChoice({ onChoose }: { onChoose: (macAddress: string) => void }) {
  // With shallowEqual the list only renders again when an address or a label changes. Turning the
  // map into pairs inside the selector would defeat this, as each pair would be a new array.
  const names = Object.entries(useAppSelector(getNames, shallowEqual));
  if (names.length === 0) return null;
  return (
    <PageSection title={translate('WARDROBE.FIND_PROGRAM')}>
      <List.Item>
        {names.map(([macAddress, name]) => (
          <Item.Semantic
            key={macAddress}
            title={name}
            leadingIcon={{ iconMonochromeName: 'icon.wash.applinace-wm' }}
            interactionType="navigation"
            onPress={() => onChoose(macAddress)}
          />
        ))}
      </List.Item>
    </PageSection>
  );
}
