import type { Photos, PickedFile } from './types';

/** A browser has a file chooser for both, and cuts nothing. On a real phone it offers the camera. */
const choose = (isCamera: boolean) =>
  new Promise<PickedFile>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    if (isCamera) input.setAttribute('capture', 'environment');
    input.oncancel = () => reject(new Error('canceled'));
    input.onchange = () => {
      const [file] = input.files ?? [];
      if (file) resolve({ uri: URL.createObjectURL(file), name: file.name, type: file.type || 'image/jpeg' });
    };
    input.click();
  });

export const photos: Photos = {
  camera: () => choose(true),
  gallery: () => choose(false),
};
