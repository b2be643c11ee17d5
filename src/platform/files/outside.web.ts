import { addressOf, contentOf, nameOf } from './browserFiles';
import type { Outside } from './types';

/** Types that are safe to open in a tab: they can't run scripts, which could read all of the app's data. */
const SHOWN_IN_TAB = /^(application\/pdf|text\/plain|image\/(png|jpeg|gif))$/;

/** Downloads the file: the browser asks for the folder, or uses the default one. */
function save(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

export async function download(path: string, name: string) {
  const address = await addressOf(path);
  save(address, name);
  return address;
}

export const outside: Outside = {
  save: (path, { name }) => download(path, name),

  async open(path) {
    const address = await addressOf(path);
    if (SHOWN_IN_TAB.test((await contentOf(path)).type)) window.open(address, '_blank', 'noopener');
    else save(address, nameOf(path));
  },

  pick: (mimeTypes) =>
    new Promise((resolve) => {
      const input = document.createElement('input');
      input.type = 'file';
      input.accept = mimeTypes.join();
      input.oncancel = () => resolve(undefined);
      input.onchange = () => {
        const file = input.files?.[0];
        const uri = file && `${URL.createObjectURL(file)}#/${file.name}`;
        resolve(uri ? { uri, name: file.name, mimeType: file.type, size: file.size } : undefined);
      };
      input.click();
    }),
};
