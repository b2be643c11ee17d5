import { addressOf, contentOf, nameOf } from './browserFiles';
import type { Outside } from './types';

/** Types that are safe to open in a tab: they can't run scripts, which could read all of the app's data. */
const SHOWN_IN_TAB = /^(application\/pdf|text\/plain|image\/(png|jpeg|gif))$/;

const COPYING_MS = 60_000;

function save(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

/**
 * Downloads the file: the browser asks for the folder, or uses the default one. It gets a copy in memory, as the file may
 * be deleted before the browser has written it.
 */
export async function download(path: string, name: string) {
  const content = await contentOf(path);
  const address = URL.createObjectURL(new Blob([await content.arrayBuffer()], { type: content.type }));
  save(address, name);
  setTimeout(() => URL.revokeObjectURL(address), COPYING_MS);
}

export const outside: Outside = {
  async save(path, { name }) {
    await download(path, name);
    return addressOf(path);
  },

  async open(path) {
    const address = await addressOf(path);
    // Not with "noopener", which hides whether the browser has refused the tab.
    const tab = SHOWN_IN_TAB.test((await contentOf(path)).type) && window.open(address, '_blank');
    if (tab) tab.opener = null;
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
