import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** The packaged sounds. A message names one of these; a name never becomes a path. */
const sounds = new Map<string, number>([
  ['pembayaran_berhasil', require('@/assets/sound/pembayaran_berhasil.wav')],
  ['top_up_berhasil', require('@/assets/sound/top_up_berhasil.wav')],
  ['transfer_berhasil', require('@/assets/sound/transfer_berhasil.wav')],
]);

let audioMode: Promise<void> | undefined;

export const sound = {
  /** Plays a packaged sound at full volume, on a silenced phone too. Fails when there is none of that name. */
  async play(name: string) {
    const source = sounds.get(name);
    if (source === undefined) throw new Error(`No packaged sound "${name}"`);
    audioMode ??= setAudioModeAsync({ playsInSilentMode: true });
    await audioMode;
    const player = createAudioPlayer(source);
    player.addListener('playbackStatusUpdate', (status) => {
      if (status.didJustFinish || status.error) player.remove();
    });
    player.volume = 1;
    player.play();
  },
};
