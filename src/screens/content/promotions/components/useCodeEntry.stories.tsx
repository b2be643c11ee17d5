/*
 * Plays one sequence against `useCodeEntry`: a code is refused, changed, then typed back to what
 * it was, and must show no error. The hook runs with the real slices and thunk, and only the
 * service's answer is replaced.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { Button } from '@/_shared/design-system/components/button/Button';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { addTexts } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { promoSlice } from '../state/promoSlice';
import texts from '../texts/en.json';
import { useCodeEntry } from './useCodeEntry';

function CodeEntry() {
  const { field, button } = useCodeEntry();
  return (
    <>
      <TextField label="Code" value={field.value} errorMessage={field.errorMessage} onChange={field.onChange} />
      <Button.Action {...button} />
    </>
  );
}

const meta = {
  title: 'Promotions/Code entry',
  component: CodeEntry,
  parameters: { slices: [appliancesSlice, promoSlice, utilsSlice] },
} satisfies Meta<typeof CodeEntry>;
export default meta;

export const ChangedBackAfterARefusal: StoryObj<typeof meta> = {
  async play() {
    addTexts(texts);
    // An answer without `promoReward` counts as a refusal, so the thunk sets `invalidPromoCode`,
    // which it doesn't for a failed request.
    spyOn(ConfigMicroservice, 'promoCodeValidation').mockReturnValue(of({ status: 200, data: {} }) as never);
    const field = await screen.findByRole('textbox');
    await userEvent.type(field, 'KUV');
    await userEvent.click(screen.getByRole('button'));
    await screen.findByText(texts['PROMO.CODE.REFUSED']);
    // "KUVX" clears `invalidPromoCode`, on which the hook forgets the failed "KUV". If it kept it,
    // going back to "KUV" would bring up the UNCHECKED text.
    await userEvent.type(field, 'X');
    await userEvent.type(field, '{Backspace}');
    await waitFor(() => expect(field).toHaveValue('KUV'));
    await expect(screen.queryByText(texts['PROMO.CODE.UNCHECKED'])).toBeNull();
  },
};
