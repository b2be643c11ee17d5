import { addressOf, contentOf, nameOf } from './browserFiles';
import type { Outside } from './types';

/** Nothing in these can run, and reach all that the app keeps. */
const SHOWN_IN_TAB = /^(application\/pdf|text\/plain|image\/(png|jpeg|gif))$/;

/** The browser asks for the place, or takes the one that the person has set. */
function save(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

export const outside: Outside = {
  async save(path, { name }) {
    const address = await addressOf(path);
    save(address, name);
    return address;
  },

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
