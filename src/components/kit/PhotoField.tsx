import type { ComponentProps } from 'react';
import type { PhotoOptions, PickedFile } from '@/platform/types';
import { usePhotoSheet } from '../usePhotoSheet';
import { FileUploadPlaceholder } from './FileUploadPlaceholder';

type Props = Omit<ComponentProps<typeof FileUploadPlaceholder>, 'image' | 'onPress'> & {
  value?: PickedFile;
  onChange: (photo: PickedFile) => void;
  /** What the camera gives, if not a photo that serves as evidence. */
  camera?: PhotoOptions;
};

/** A photo from the camera or the gallery. Another one takes its place. */
export function PhotoField({ value, onChange, camera, ...box }: Props) {
  const { sheet, open } = usePhotoSheet(onChange, camera);
  return (
    <>
      <FileUploadPlaceholder {...box} image={value && { path: value.uri }} onPress={open} />
      {sheet}
    </>
  );
}
