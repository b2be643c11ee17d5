/*
 * Shows the time zone switch for plans stored with an offset and with a zone name, and checks that
 * switching on takes the phone's zone and switching off brings the stored one back. The chosen
 * values live in the wrapper's state and are printed below the rows, where the story reads them.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, userEvent } from 'storybook/test';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeZone } from '@/app/core/timeZone';
import { phoneZoneRow } from './phoneZoneRow';

const phones = new Date().getTimezoneOffset();
/**
 * An offset of -345 is that of Kathmandu, so a phone there gets Tokyo instead. The name thus
 * differs from the phone's zone wherever the story runs.
 */
const abroad = phones === -345 ? 'Asia/Tokyo' : 'Asia/Kathmandu';

function Rows() {
  // Five and a half hours away from the phone's offset: for -60 this is 270.
  const [offset, setOffset] = useState<number | undefined>(phones + 330);
  const [name, setName] = useState<string | undefined>(abroad);
  return (
    <>
      <List.Item>
        {phoneZoneRow({ stored: phones + 330, value: offset, onChange: setOffset })}
        {phoneZoneRow({ stored: abroad, value: name, onChange: setName })}
        {[phones, timeZone(), undefined].map((stored) => phoneZoneRow({ stored, value: stored, onChange: () => {} }))}
      </List.Item>
      <Typography variant="body_md_regular" testID="chosen">
        {`${offset} ${name}`}
      </Typography>
    </>
  );
}

const meta = { component: Rows } satisfies Meta<typeof Rows>;
export default meta;

export const PlansMadeAbroad: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const switches = canvas.getAllByRole('switch');
    // Five rows are asked for, but the phone's own offset, its own name and an undefined zone
    // yield null.
    await expect(canvas.getAllByRole('listitem')).toHaveLength(2);
    for (const row of switches) await userEvent.click(row);
    await expect(canvas.getByTestId('chosen')).toHaveTextContent(`${phones} ${timeZone()}`);
    // Only the offset goes back to its stored value. The name must stay on the phone's zone, as
    // the two rows are independent.
    await userEvent.click(canvas.getAllByRole('switch')[0]!);
    await expect(canvas.getByTestId('chosen')).toHaveTextContent(`${phones + 330} ${timeZone()}`);
  },
};
