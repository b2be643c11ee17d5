import type { Engine } from './Engine';
import { lenient } from './lenient';

/** A value as it's handed to the UI thread, with no more of it than is looked at here. */
interface Handed {
  isPlainFunction?: boolean;
  fields?: Record<string, Handed>;
  items?: Handed[];
  text?: string;
}

const opaqueKinds = 'Number Boolean Null Undefined Map Set RegExp Error HostObject TurboModuleLike ArrayBuffer';

/** The library's own worklets choose at run time what they call. */
const LIBRARYS_OWN = /^\(function \w*reactNative(Reanimated|Worklets)_/;

/** The functions that a worklet calls although they're no worklets, which ends the app on a phone. */
function plainCalls(code: string, closure: Handed[] = []) {
  const names = /\[([^\]]*)\]=this\.__closure/.exec(code)?.[1]?.split(',') ?? [];
  return names.filter(
    (name, index) => closure[index]?.isPlainFunction && new RegExp(`(?<![.\\w$])${name}\\(`).test(code),
  );
}

/** Nothing runs on the UI thread, but what would end the app there is told. */
export const animations = ({ problems }: Engine) => ({
  __reanimatedModuleProxy: lenient({ getSettledUpdates: () => [] }),
  __workletsModuleProxy: lenient({
    ...Object.fromEntries(opaqueKinds.split(' ').map((kind) => [`createSerializable${kind}`, () => ({})])),
    createSerializableNonWorkletFunction: (): Handed => ({ isPlainFunction: true }),
    createSerializableObject: (fields: Handed['fields']): Handed => ({ fields }),
    createSerializableArray: (items: Handed[]): Handed => ({ items }),
    createSerializableString: (text: string): Handed => ({ text }),
    createSerializableWorklet({ __closure: closure, __initData: initData }: Record<string, Handed | undefined>) {
      const code = initData?.fields?.code?.text ?? '';
      const calls = LIBRARYS_OWN.test(code) ? [] : plainCalls(code, closure?.items);
      problems.push(...calls.map((name) => `A worklet calls ${name}, which is none: ${code.slice(0, 200)}`));
      return {};
    },
    createShareable: () => ({}),
    createSynchronizable: () => ({}),
  }),
});
