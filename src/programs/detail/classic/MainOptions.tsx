/*
 * Lays out the rows it is given as a grid of cards and passes each press on to `onPress`. The
 * values stay in `options` and the rows; the one state held here is whether the sheet with the
 * explanations is open, which `isDW` types offer below the grid.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { translate } from '@/app/core/translate';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { Options } from '../hooks/useOptions';
import { OptionCard, OptionGrid } from '../options/OptionCard';
import { DrawerInfoOptions, OPTIONS_MEANINGS } from './DrawerInfoOptions';
import { SteamOrDrying } from './SteamOrDrying';

interface MainOptionsProps {
  options: Options;
  rows: readonly ParameterView[];
  onPress: (row: ParameterView) => void;
}

/** A card for each option. Where a program offers both steam and drying they share one. */
export function MainOptions({ options, rows, onPress }: MainOptionsProps) {
  const { type } = options.open.cycle;
  const [isExplaining, setIsExplaining] = useState(false);
  // Found by key, so their place among the rows doesn't matter.
  const [steam, drying] = ['steamLevel', 'drying'].map((key) => rows.find((row) => row.key === key));
  // Only set if both are there. With `steamLevel` alone the row keeps its ordinary card in its
  // place; with both, the two leave the grid's list and one shared card comes at its end.
  const pair = steam && drying && { steam, drying };
  // Has to stay below `useState`, as React needs the same hooks in every render.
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
