import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './types';

/** A file of any type from the phone's storage; nothing when the user goes back without one. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ base64: false });
  const [file] = assets ?? [];
  return file && { uri: file.uri, name: file.name || 'document', type: file.mimeType || 'application/octet-stream' };
}
