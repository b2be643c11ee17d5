/*
 * Draws the switches for the probe and the coil sensor, with a tip below that depends on whether
 * the probe is on. `hobToggles` decides from the dish, the hob and the answers which switches are
 * on and which are fixed; a press on a switch reports the opposite value through `change`.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { Hob } from '../../../hobs/model/Hob';
import { hasSensor, hobToggles } from '../model/hobToggles';
import type { StepBodyProps } from '../step/GuidedStep';

/**
 * Each `field` is at once the key into the toggles and the name of the answer that `change`
 * writes, so the two must stay the same.
 */
const rows = [
  { field: 'probe', name: 'PROBE', icon: GlyphMap['hobs-general-probe'], isThere: (hob: Hob) => hob.hasProbe },
  { field: 'sensorInCoil', name: 'SENSOR', icon: GlyphMap['vokra317-temp-on'], isThere: hasSensor },
] as const;

export function HobSwitches({ chosen, entry, facts: hob, change }: StepBodyProps<Hob, 'ProbeSelection'>) {
  const toggles = hobToggles(entry, hob, chosen);
  return (
    <>
      <ListItem>
        {rows.map(({ field, name, icon, isThere }) => {
          const { isOn, isFixed } = toggles[field];
          // This explains a fixed switch: on means needed, off means useless if the hob has the
          // part and missing if not. A switch that can be moved shows its `_ABOUT` text instead.
          const reason = isOn ? 'NEEDED' : isThere(hob) ? 'USELESS' : 'MISSING';
          return (
            <ItemSemantic
              key={field}
              title={translate(`GUIDED.HOB.${name}`)}
              description={translate(`GUIDED.HOB.${isFixed ? reason : `${name}_ABOUT`}`)}
              leadingIcon={{ iconMonochromeName: icon }}
              interactionType="toggle"
              isSelected={isOn}
              isEnabledByChildren={!isFixed}
              disabledReason={translate(`GUIDED.HOB.${reason}`)}
              onPress={() => change({ [field]: !isOn })}
              testID={`switch-${field}`}
            />
          );
        })}
      </ListItem>
      <InfoBox.Standalone
        type="warning"
        description={translate(toggles.probe.isOn ? 'GUIDED.HOB.PROBE_TIP' : 'GUIDED.HOB.PAN_TIP')}
      />
    </>
  );
}
