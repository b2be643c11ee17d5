/*
 * Shows one row with an icon tile per reported energy source, and a bottom sheet that explains
 * those same sources. The appliance's values are turned into a map from source to active flag,
 * which is flattened into one list that feeds the remark, the accessibility label, the tiles and
 * the sheet. Pressing the row opens the sheet; its open state is local to the component.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconTile } from '@/_shared/design-system/components/icon/IconTile';
import { Item } from '@/_shared/design-system/components/items/Item';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { List } from '@/_shared/design-system/components/items/List';
import { Remark } from '@/_shared/design-system/components/Remark';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { AcBoost, AcEnergy, Boiler, PV } from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { energySourcesOf, type EnergySource } from '../model/energySources';
import { valuesOf } from '../model/heaterPhaseOf';

/**
 * The Record type makes the compiler demand an icon for every EnergySource, so a newly added
 * source can't be forgotten here.
 */
const icons: Record<EnergySource, AnyIcon> = {
  HEAT_PUMP: AcBoost,
  ELECTRIC: AcEnergy,
  PHOTOVOLTAIC: PV,
  EXTERNAL: Boiler,
};

/**
 * The source becomes part of the translation key: ELECTRIC gives HPWH.CMD&CTRL.SOURCE_ELECTRIC,
 * and with '_DESCRIPTION' the key of its longer text. Renaming a source therefore means renaming
 * its keys too.
 */
const textOf = (source: EnergySource, what = '') => translate(`HPWH.CMD&CTRL.SOURCE_${source}${what}`);

/** The heater's energy sources. Active ones are coloured. Hidden while it's offline, as nobody knows them then. */
export function EnergySources({ macAddress }: { macAddress: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  const [isExplained, setIsExplained] = useState(false);
  const reported = useFromAppliance(
    (heater) => energySourcesOf(heater?.connectionStatus?.category === 'CONNECTED' ? valuesOf(heater) : {}),
    macAddress,
  );
  // Object.keys returns plain strings, hence the cast. The key order of the map sets the order of
  // names, tiles and sheet items alike.
  const sources = (Object.keys(reported) as EnergySource[]).map((type) => ({ type, isActive: reported[type] }));
  // This has to stay below the hooks, as React needs them to run in the same order on each render.
  if (sources.length === 0) return null;

  const title = translate('HPWH.CMD&CTRL.ENERGY_SOURCE_TITLE');
  // With no active source the list is empty: the remark falls back to the NO_SOURCE text, while
  // the accessibility label is just the title.
  const active = sources.filter(({ isActive }) => isActive).map(({ type }) => textOf(type));
  return (
    <>
      <ItemFrame
        onPress={() => setIsExplained(true)}
        accessibilityLabel={[title, ...active].join(', ')}
        testID="energy-sources"
      >
        <Box flex={1}>
          <Typography variant="body_md_bold">{title}</Typography>
          <Remark>{active.join(', ') || translate('HPWH.CMD&CTRL.NO_SOURCE')}</Remark>
        </Box>
        {sources.map(({ type, isActive }) => (
          <IconTile
            key={type}
            name={icons[type]}
            iconSize="sm"
            size={40}
            borderRadius={20}
            color={isActive ? colors.kuv_sem_color_onAccent_primary : colors.kuv_sem_color_onSurface_secondary}
            backgroundColor={isActive ? colors.kuv_sem_color_accent_primary : colors.kuv_sem_color_surface_low}
          />
        ))}
      </ItemFrame>
      <BottomSheet.Standard isVisible={isExplained} onClose={() => setIsExplained(false)} title={title}>
        <List.Item>
          {sources.map(({ type, isActive }) => (
            <Item.Info
              key={type}
              title={textOf(type)}
              description={textOf(type, '_DESCRIPTION')}
              leadingIcon={{ iconMonochromeName: icons[type] }}
              feedback={{ label: translate(isActive ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF') }}
            />
          ))}
        </List.Item>
      </BottomSheet.Standard>
    </>
  );
}
