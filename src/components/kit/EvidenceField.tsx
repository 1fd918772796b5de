import type { ComponentProps } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { greys } from '@/theme/greys';
import { PhotoField } from './PhotoField';

/** The photo that goes with a safety report. */
export const EvidenceField = (props: Pick<ComponentProps<typeof PhotoField>, 'value' | 'onChange' | 'camera'>) => (
  <PhotoField
    {...props}
    placeholderText="Unggah Bukti"
    height={height}
    imageContainerStyle={props.value && styles.photo}
  />
);

/** It stays as it is while a browser makes room for the keyboard. */
const height = Dimensions.get('window').height / 4;

const styles = StyleSheet.create({ photo: { borderWidth: 1, borderColor: greys.mark } });
