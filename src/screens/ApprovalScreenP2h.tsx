/*
 * Shows pre-use checks for batch approval, with a blinking mark on rows that have damage. Pressing
 * the mark fetches the damage and opens it in a sheet; if that fails, an error with a retry is
 * handed to the list to show instead.
 */
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BlinkingText, ErrorData } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchDamage, type P2hDamageDetail } from '@/services/approval/damage';
import type { Reply } from '@/utils/reply';
import { BatchApproval } from './approval/batch/BatchApproval';
import { DamageSheet } from './approval/batch/DamageSheet';
import { preUseCheck } from './approval/batch/kinds/preUseCheck';

/** Pre-use checks, each with the damage that it has found. */
export default function ApprovalScreenP2h({ route }: PageProps<'ApprovalP2h'>) {
  // Undefined until a fetch succeeds and again once the sheet is closed.
  const [detail, setDetail] = useState<P2hDamageDetail>();
  const [hasFailed, setHasFailed] = useState(false);
  /** Each retry begins anew, with no row decided. */
  const [attempt, setAttempt] = useState(0);

  const { isFocused } = useStack();
  const _getDetailP2h = useCallback(
    async (id: unknown) => {
      try {
        setDetail(await fetchDamage(id));
        setHasFailed(false);
      } catch {
        // A failure that arrives after the user has moved on raises no alert and leaves the list
        // as it was.
        if (!isFocused()) return; // nobody waits for it any more
        alert('Something wrong !!');
        setHasFailed(true);
      }
    },
    [isFocused],
  );

  // Only a strict `true` gives a button; anything else gives an empty view of the same size. The
  // callback keeps its identity while `isFocused` does, so `BatchApproval` is not given a new
  // function on each render.
  const drawBadge = useCallback(
    ({ id, has_damage }: Reply) =>
      has_damage === true ? (
        <Pressable
          role="button"
          aria-label="Lihat kerusakan"
          onPress={() => _getDetailP2h(id)}
          style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
        >
          <BlinkingText text="!" />
        </Pressable>
      ) : (
        <View style={styles.badge} />
      ),
    [_getDetailP2h],
  );

  function retry() {
    setHasFailed(false);
    // A changed key, say 0 to 1, makes React drop the mounted list with its state and mount a new
    // one.
    setAttempt(attempt + 1);
  }

  return (
    <>
      <BatchApproval
        key={attempt}
        kind={preUseCheck}
        route={route}
        drawCell={drawBadge}
        instead={hasFailed ? <ErrorData onRetry={retry} /> : undefined}
      />
      <DamageSheet detail={detail} onClose={() => setDetail(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  badge: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 48, marginVertical: -6 },
  pressed: { opacity: 0.6 },
});
