/*
 * Offers steam and drying as two segments of one switch, and tells in its description what follows
 * the wash. The choice isn't kept here but derived from the draft in each render. A press only
 * goes to `onPress`, so the selection moves once the draft has changed.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonSwitch } from '@/_shared/kuv-ui/components/selection/ButtonSwitch';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { useNotification } from '@/notifications/useNotification';
import { rowText } from '../../engine/model/draft/readDraft';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { getSelectedIndexMainOptions, rightDryTimeValue } from '../../engine/model/options/steamAndDrying';
import { isOn } from '../../engine/model/values';
import type { Options } from '../hooks/useOptions';
import { detailText } from '../model/detailText';
import { glyphOf } from '../model/glyphOf';
import { isSwitchRow } from '../model/switchRows';

interface SteamOrDryingProps {
  options: Options;
  steam: ParameterView;
  drying: ParameterView;
  onPress: (row: ParameterView) => void;
}

/** A washer-dryer ends with steam, with drying, or with neither. */
export function SteamOrDrying({ options, steam, drying, onPress }: SteamOrDryingProps) {
  const { toastMessageV2 } = useNotification();
  const { cycle, draft } = options.open;
  const { dryLevel, dryTime } = draft.command.parameters;
  // 0 stands for steam, 1 for drying, and undefined for neither.
  const selectedIndex = getSelectedIndexMainOptions(
    draft,
    dryLevel,
    rightDryTimeValue(draft, dryTime),
    isOn(drying.value),
  );
  // The order must be that of `items` below, or the text would name the other segment.
  const chosen = selectedIndex === undefined ? undefined : [steam, drying][selectedIndex];
  // A switch would only say that it's on.
  const after = chosen && (isSwitchRow(chosen) ? translate(chosen.label) : rowText(chosen));
  // Drying's icon follows the parameter that it currently depends on, with that parameter's value
  // in the draft. If there is no such parameter, or no glyph for its value, the fixed one is used.
  const way = drying.selectedDependency;
  const dryingGlyph = (way && glyphOf(cycle, way, draft.command.parameters[way] ?? null)) || 'vokra317-extra-dry';

  // Both segments are built alike and differ only in their row and glyph.
  const segment = (row: ParameterView, glyph: keyof typeof GlyphMap) => ({
    title: translate(row.label),
    icon: GlyphMap[glyph],
    // A segment that can't be chosen still takes the press, so that it can tell the reason. That
    // is asked for at the press, and without one the row goes to `onPress`.
    onPress() {
      const text = options.disabledReason(row);
      if (text) toastMessageV2('', { text });
      else onPress(row);
    },
  });

  return (
    <Box width="100%" padding={4} testID="steam-or-drying">
      <Box padding={12} borderRadius={8} backgroundColorKey="kuv_sem_color_surface_containerLow">
        <ButtonSwitch
          description={after ? detailText('AFTER_WASH', { value: after }) : detailText('AFTER_WASH_NOTHING')}
          items={[segment(steam, 'vokra317-steam-on'), segment(drying, dryingGlyph)]}
          selectedIndex={selectedIndex}
        />
      </Box>
    </Box>
  );
}
