import type { Photo, Photos } from './types';

/** A browser has a file chooser for both, and cuts nothing. On a real phone it offers the camera. */
const choose = (isCamera: boolean) =>
  new Promise<Photo>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    if (isCamera) input.setAttribute('capture', 'environment');
    input.oncancel = () => reject(new Error('canceled'));
    input.onchange = () => {
      const [file] = input.files ?? [];
      if (file) resolve({ path: URL.createObjectURL(file), mime: file.type || 'image/jpeg', name: file.name });
    };
    input.click();
  });

export const photos: Photos = {
  camera: () => choose(true),
  gallery: () => choose(false),
};
