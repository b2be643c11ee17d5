import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import { mapCommandIdToCommandDesc } from '../../engine/model/labels/optionTitles';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { Options } from '../hooks/useOptions';
import { OptionCard, OptionGrid } from '../options/OptionCard';
import { SteamOrDrying } from './SteamOrDrying';

const OPTIONS_MEANINGS = 'DW_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.OPTIONS_MEANINGS';

interface DrawerInfoOptionsProps {
  rows: readonly ParameterView[];
  isOpen: boolean;
  onClose: () => void;
}

/** Explains the options, as their cards only have room for a name. */
const DrawerInfoOptions = ({ rows, isOpen, onClose }: DrawerInfoOptionsProps) => (
  <BottomSheet.Standard isVisible={isOpen} title={translate(OPTIONS_MEANINGS).toLocaleUpperCase()} onClose={onClose}>
    <ListItem>
      {rows.map(({ key, icon, description }) => (
        <ItemFrame key={key}>
          <IconMonochrome name={icon} size="md" colorKey="kuv_sem_color_accent_primary" />
          <ItemCore title={mapCommandIdToCommandDesc(key)} description={translate(description)} />
        </ItemFrame>
      ))}
    </ListItem>
  </BottomSheet.Standard>
);

interface MainOptionsProps {
  options: Options;
  rows: readonly ParameterView[];
  onPress: (row: ParameterView) => void;
}

/** A card for each option. Where a program offers both steam and drying they share one. */
export function MainOptions({ options, rows, onPress }: MainOptionsProps) {
  const { type } = options.open.cycle;
  const [isExplaining, setIsExplaining] = useState(false);
  const [steam, drying] = ['steamLevel', 'drying'].map((key) => rows.find((row) => row.key === key));
  const pair = steam && drying && { steam, drying };
  if (rows.length === 0) return null;

  return (
    <Box gap={12}>
      <OptionGrid>
        {rows
          .filter((row) => !pair || (row !== steam && row !== drying))
          .map((row) => (
            <OptionCard
              key={row.key}
              options={options}
              row={row}
              onPress={onPress}
              isAddition={!isTD(type) && (row === steam || row === drying)}
            />
          ))}
        {pair && <SteamOrDrying options={options} {...pair} onPress={onPress} />}
      </OptionGrid>
      {isDW(type) && (
        <Box alignItems="center">
          <LinkButton label={translate(OPTIONS_MEANINGS)} onPress={() => setIsExplaining(true)} />
          <DrawerInfoOptions rows={rows} isOpen={isExplaining} onClose={() => setIsExplaining(false)} />
        </Box>
      )}
    </Box>
  );
}
