/*
 * Shows a sheet that lists the bands of a scale, marks the one with the current value, and can
 * unfold a text on how it's measured. The parent controls the visibility and supplies the bands
 * and the text prefix; the sheet itself just remembers whether the text is unfolded.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Band } from '../model/bands';
import { BandRow } from './BandRow';

interface BandsDrawerProps {
  isVisible: boolean;
  /** The prefix of its text keys: `${texts}.TITLE` and `${texts}.ABOUT`. */
  texts: string;
  /**
   * The ranges serve as React keys and are compared with `markedRange`, so they must be unique
   * within the list. Without a `markedRange`, no band is highlighted.
   */
  bands: readonly Band[];
  /** The range to highlight, which contains the current value. */
  markedRange?: string;
  onClose: () => void;
}

/** Explains the bands of an air quality scale. */
export function BandsDrawer({ isVisible, texts, bands, markedRange, onClose }: BandsDrawerProps) {
  // Kept outside the sheet's content, so the text is still unfolded on reopening if the parent
  // merely toggled `isVisible`.
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <BottomSheet.Standard isVisible={isVisible} title={translate(`${texts}.TITLE`)} onClose={onClose}>
      <Box>
        {bands.map((band) => (
          <Box
            key={band.range}
            padding={8}
            borderRadiusKey="kuv_sem_border_radius_lg"
            backgroundColorKey={band.range === markedRange ? 'kuv_sem_color_indicator_tertiary' : undefined}
          >
            <BandRow band={band} />
          </Box>
        ))}
      </Box>
      <Box alignItems="flex-start">
        <Button.Link
          label={translate(isUnfolded ? 'DS.GENERAL.SHOW_LESS' : 'AP.AIR_QUALITY.HOW_MEASURED')}
          onPress={() => setIsUnfolded(!isUnfolded)}
        />
      </Box>
      {isUnfolded && <Typography variant="body_md_regular">{translate(`${texts}.ABOUT`)}</Typography>}
    </BottomSheet.Standard>
  );
}
