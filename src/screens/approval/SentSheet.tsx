import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon, Sheet, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = {
  message: string;
  /** Comes once: when the sheet is closed, or by itself. */
  onLeave: () => void;
  /** How long it stays, if not until it is closed. */
  duration?: number;
};

/** A large green tick, with what the server says to what has been sent. */
export function SentSheet({ message, onLeave, duration }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const hasLeft = useRef(false);

  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setIsOpen(false);
    onLeave();
  }

  const leaveByItself = useEffectEvent(leave);
  useEffect(() => {
    if (!duration) return;
    const timer = setTimeout(() => leaveByItself(), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  return (
    <Sheet visible={isOpen} onClose={leave} label={message || 'Terkirim'} closesByDrag>
      <Pressable role="button" aria-label="Tutup" onPress={leave} style={styles.tick}>
        <Icon name="check-circle" size={120} color="#4CAF50" />
      </Pressable>
      {message ? <Text style={styles.message}>{message}</Text> : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tick: { alignSelf: 'center', marginTop: 40, marginBottom: 24 },
  message: { paddingHorizontal: 24, paddingBottom: 48, fontSize: 18, textAlign: 'center', color: greys.title },
});
