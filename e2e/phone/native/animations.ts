import type { Engine } from './Engine';
import { lenient } from './lenient';

/** A value that is passed to the UI thread, with only the members that are checked here. */
interface Handed {
  isPlainFunction?: boolean;
  fields?: Record<string, Handed>;
  items?: Handed[];
  text?: string;
}

const opaqueKinds = 'Number Boolean Null Undefined Map Set RegExp Error HostObject TurboModuleLike ArrayBuffer';

/** The library's own worklets, which are skipped because they decide at run time which functions they call. */
const LIBRARYS_OWN = /^\(function \w*reactNative(Reanimated|Worklets)_/;

/** Finds functions that a worklet calls although they aren't worklets. On a phone that crashes the app. */
function plainCalls(code: string, closure: Handed[] = []) {
  const names = /\[([^\]]*)\]=this\.__closure/.exec(code)?.[1]?.split(',') ?? [];
  return names.filter(
    (name, index) => closure[index]?.isPlainFunction && new RegExp(`(?<![.\\w$])${name}\\(`).test(code),
  );
}

/** A fake of the UI thread that runs nothing, but reports what would crash the app there. */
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
