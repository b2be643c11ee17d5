/*
 * Shows one of two given contents below a segmented control, with the selected segment held in
 * local state.
 */
import { useState, type ReactNode } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { translate } from '@/app/core/translate';

export const contents = { OPTIONS: 'OPTIONS', INFO: 'INFO' } as const;
type Content = keyof typeof contents;

interface ContentSwitchProps extends Record<Content, ReactNode> {
  first: Content;
}

/** Switches between a program's options and its description. */
export function ContentSwitch({ first, ...parts }: ContentSwitchProps) {
  // `first` only seeds the state. If that prop changes later, the segments are reordered but the
  // shown content stays.
  const [shown, setShown] = useState<Content>(first);
  const order = first === 'INFO' ? [contents.INFO, contents.OPTIONS] : [contents.OPTIONS, contents.INFO];
  return (
    <>
      <SegmentedControl
        accessibilityLabel={translate('RVC.CONTENTS.LABEL')}
        segments={order.map((value) => ({ value, label: translate(`RVC.CONTENTS.${value}`) }))}
        value={shown}
        onChange={setShown}
      />
      {parts[shown]}
    </>
  );
}
