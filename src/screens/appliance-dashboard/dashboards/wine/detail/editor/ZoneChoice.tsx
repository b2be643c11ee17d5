/*
 * Lets the person choose a bottle's zone and the climate for it. Both come in through `plan` and
 * go out through `onChange`; only whether the drawer is open is kept here. The drawer selects a
 * program with its preset temperature, which the stepper then adjusts within the program's bounds.
 * Temperatures are held as °C strings and converted only for display and for the stepper.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import { getIsMonoZone } from '../../state/wineSelectors';
import {
  boundsIn,
  convertReadWCTemp,
  convertWriteWCTemp,
  getFormattedTemperature,
} from '../../zones/model/temperatures';
import { programTitle } from '../../zones/model/winePrograms';
import { useWinePrograms } from '../../zones/useZone';
import type { BottleDraft } from '../model/bottleDraft';
import type { ZonePlan } from '../useZonePlan';

interface ZoneChoiceProps {
  plan: ZonePlan;
  /**
   * A tile reports the zone alone, without a `climate` key. The drawer and the stepper report the
   * current zone too, so a climate arrives together with the zone it is meant for.
   */
  onChange: (changed: Pick<BottleDraft, 'zone' | 'climate'>) => void;
}

/** Selects the cellar's zone for a bottle, and the zone's climate. */
export function ZoneChoice({ plan: { zone, climate, reason }, onChange }: ZoneChoiceProps) {
  const isMonoZone = useAppSelector(getIsMonoZone);
  const unit = useTemperatureUnit();
  const programs = useWinePrograms();
  // Undefined without a climate, or if its program isn't offered. The stepper is then hidden, as
  // its bounds come from the program. It is also hidden if minimum and maximum are equal, because
  // there is nothing to adjust.
  const program = programs.find(({ title }) => title === climate?.program);
  // The order matters: the tiles below use the same index, and their value is index + 1, so zone 2
  // shows `tempSelZ2`. Both hooks also run for a single zone, since hooks must not be called
  // conditionally.
  const targets = [useParameter('tempSel'), useParameter('tempSelZ2')];
  const [isChoosing, setIsChoosing] = useState(false);
  const temperatureText = (celsius: string | undefined) => getFormattedTemperature(celsius, unit);

  return (
    <PageSection title={translate(isMonoZone ? 'WC.SET_PROGRAM.PARAMETERS' : 'WC.EDIT_BOTTLE.PLACE')}>
      {!isMonoZone && (
        <OneChoice
          layout="tiles"
          accessibilityLabel={translate('WC.EDIT_BOTTLE.PLACE')}
          choices={(['UPPER_ZONE', 'LOWER_ZONE'] as const).map((name, index) => ({
            value: index + 1,
            label: translate(`WC.DASHBOARD.${name}`),
            description: translate('WC.EDIT_BOTTLE.ZONE_SET_TO', { temperature: temperatureText(targets[index]) }),
          }))}
          value={zone}
          onChange={(chosen) => onChange({ zone: chosen })}
        />
      )}
      {!!reason && <Typography variant="body_sm_regular">{translate(reason)}</Typography>}
      <List.Item>
        <Item.Semantic
          title={translate('WC.EDIT_BOTTLE.ZONE_PROGRAM')}
          feedback={{
            label: climate ? translate(programTitle(climate.program)) : translate('WC.EDIT_BOTTLE.AS_IT_IS'),
          }}
          description={climate && temperatureText(climate.celsius)}
          interactionType="navigation"
          onPress={() => setIsChoosing(true)}
          testID="zone-program"
        />
        {climate && program && program.minTemperature < program.maxTemperature && (
          <Item.Stepper
            title={translate('WC.SET_PROGRAM.TARGET')}
            unit={unit}
            value={convertReadWCTemp(climate.celsius, unit)}
            {...boundsIn(program.minTemperature, program.maxTemperature, unit)}
            onChange={(degrees) =>
              onChange({ climate: { ...climate, celsius: convertWriteWCTemp(degrees, unit) }, zone })
            }
          />
        )}
      </List.Item>
      <ChoiceDrawer
        isVisible={isChoosing}
        title={translate('WC.EDIT_BOTTLE.ZONE_PROGRAM')}
        choices={programs.map(({ title, temperature }) => ({
          value: title,
          label: translate(programTitle(title)),
          description: temperatureText(String(temperature)),
        }))}
        value={climate?.program}
        onConfirm={(title) => {
          // The drawer's choices are built from this same list, which is what the `!` relies on.
          // The program's preset replaces degrees set earlier: after stepping to 14, choosing a
          // program with 8 gives "8".
          const chosen = programs.find((each) => each.title === title)!;
          onChange({ climate: { program: title, celsius: String(chosen.temperature) }, zone });
        }}
        onClose={() => setIsChoosing(false)}
      />
    </PageSection>
  );
}
