/*
 * Shows the four types of `WheelPicker` together and plays through them with the keyboard, the
 * text field and a turned wheel. The mocks are shared by the whole module, so that the play
 * function can check what the rendered pickers report.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { turnWheel, wheelsAtRest } from './wheelsInStory';
import { WheelPicker } from './WheelPicker';

const [setTime, setDate, setSingle] = [fn(), fn(), fn()];

const meta = {
  component: WheelPicker,
  args: {
    type: 'time',
    numColumn: 3,
    setValue: { setTime },
    initialData: { initialHour: 12, initialMinute: 5 },
    options: { use12Format: true, step: 15 },
    textField: { label: 'Start', onChange: fn() },
  },
} satisfies Meta<typeof WheelPicker>;
export default meta;

export const Kinds: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={24}>
      <WheelPicker {...args} />
      <WheelPicker
        type="date"
        setValue={{ setDate }}
        initialData={{ initialSelectedDate: '2028-03-31' }}
        minValue={{ minYear: 2028 }}
        textField={{ label: 'First day', initialState: 'error' }}
        icon={{ name: 'icon.cross.danger', color: '#8A5000' }}
      />
      <WheelPicker type="duration" numColumn={3} setValue={{ setDuration: fn() }} textField={{ label: 'Duration' }} />
      <WheelPicker type="single" setValue={{ setSingle }} options={{ step: 0.1 }} maxValue={{ maxSingle: 0.3 }} />
    </Box>
  ),
  play: async ({ canvas, canvasElement }) => {
    const hour = await canvas.findByRole('slider', { name: 'Hour' });
    // The pickers report their initial values on mount; these calls are dropped so that the later
    // count starts at zero.
    for (const mock of [setTime, setDate, setSingle]) mock.mockClear();
    hour.focus();
    await userEvent.keyboard('{Home}');
    await waitFor(() => expect(setTime).toHaveBeenLastCalledWith('13:05'));

    // The wheels move as soon as the entered text is a valid value.
    const field = canvas.getByRole('textbox', { name: 'Start' });
    await userEvent.clear(field);
    await userEvent.type(field, '07:19');
    // The one call is that of the Home key. In steps of 15 from minute 5 there is a 20 but no 19,
    // so 07:19 must not be reported.
    await expect(setTime).toHaveBeenCalledOnce();
    await userEvent.type(field, '{Backspace}{Backspace}20');
    // The clock stays in the afternoon half, so a typed 07 means hour 19, though the wheel still
    // reads 07.
    await expect(setTime).toHaveBeenLastCalledWith('19:20');
    await expect(hour).toHaveAttribute('aria-valuetext', '07');

    // February has no 31st.
    await turnWheel(canvas.getByRole('slider', { name: 'Month' }), 48);
    await waitFor(() => expect(setDate).toHaveBeenLastCalledWith('2028-02-29T00:00:00.000Z'));

    canvas.getByRole('slider', { name: 'Value' }).focus();
    await userEvent.keyboard('{End}');
    // Must be exactly 0.3: adding up 0.1 three times would give 0.30000000000000004 and fail here.
    await expect(setSingle).toHaveBeenLastCalledWith(0.3);
    await wheelsAtRest(canvasElement);
  },
};
