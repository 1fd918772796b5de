import { shield } from '@/platform/shield';

/** For a press that moves the conversation: a second tap would find another button there, such as "Hapus". */
export const shifting = (onPress: () => void) => () => {
  shield();
  onPress();
};
