/*
 * Shows the chosen photo in an upload box, and opens a sheet when the box is pressed.
 */
import type { ComponentProps } from 'react';
import type { PickedFile } from '@/platform/types';
import { type PhotoSources, usePhotoSheet } from '../usePhotoSheet';
import { FileUploadPlaceholder } from './FileUploadPlaceholder';

type Props = Omit<ComponentProps<typeof FileUploadPlaceholder>, 'image' | 'onPress'> &
  PhotoSources & {
    value?: PickedFile;
    onChange: (photo: PickedFile) => void;
  };

/** A photo from the camera or the gallery. Another one takes its place. */
export function PhotoField({ value, onChange, camera, gallery, keepsName, ...box }: Props) {
  // `sheet` has to be rendered along with the box, since `open` acts on it. The box changes only
  // when the page passes the new photo back as `value`.
  const { sheet, open } = usePhotoSheet(onChange, { camera, gallery, keepsName });
  return (
    <>
      <FileUploadPlaceholder {...box} image={value && { path: value.uri }} onPress={open} />
      {sheet}
    </>
  );
}
