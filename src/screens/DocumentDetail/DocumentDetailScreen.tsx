/*
 * Shows one document's preview and, when its status is YOUR_TURN, buttons to reject or approve it.
 * Either answer is first confirmed in an alert. Rejecting sends a request, reports the outcome in
 * a snackbar and, on success, closes the buttons and returns to the list; approving sends nothing
 * itself but moves on to the signing page. The sending state and the local over flag together
 * decide whether the buttons can be pressed.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { aboveSubmit, Icon, Text, useSending, useSnackbar } from '@/components/kit';
import { useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { noDocument, refusalOf, rejectDocument } from '@/services/document';
import { greys } from '@/theme/greys';
import { AnswerButton } from './AnswerButton';
import { Preview } from './Preview';

/** A document to read, and while it waits for the user, to reject or to sign. */
export function DocumentDetailScreen({ route }: PageProps<'DocumentDetail'>) {
  // Opened without params, the page falls back to noDocument instead of failing on the
  // destructuring below.
  const { document = noDocument } = route.params ?? {};
  const { id, title, status, urlLink } = document;
  const navigation = useStack();
  const { top, bottom } = useSafeAreaInsets();
  const nrp = useApp(({ userData }) => userData.nrp);
  const domains = useApp((app) => app.domains);
  // One string names this document both to the sending hook and in the late arrival event. The
  // event's listener compares it exactly, so arrivals for other documents are ignored.
  const subject = `document ${id}`;
  const { isLocked, isUnderway, send } = useSending({ subject });
  /** Nothing more is decided here: the list knows what has become of the document. */
  const [isOver, setIsOver] = useState(false);
  // Either button is closed while a rejection runs, and stays so once it has succeeded, so the
  // same document is not answered twice from here.
  const isClosed = isLocked || isUnderway || isOver;
  const { snackbar, show } = useSnackbar({
    duration: 3000,
    actionText: 'Tutup',
    actionTextColor: '#FFFFFF',
    backgroundColor: '#323232',
    style: aboveSubmit,
  });

  // Of a page that was left while it rejected, and opened again.
  useEffect(() => events.on('form:arrivedLate', (arrived) => arrived === subject && setIsOver(true)), [subject]);

  // Leaves two seconds after the rejection, time enough to read the message. If the user has gone
  // to another page by then, the focus check keeps them there; if this page is unmounted first,
  // the cleanup cancels the timer.
  useEffect(() => {
    if (!isOver) return;
    const timer = setTimeout(() => navigation.isFocused() && navigation.navigate('Documents'), 2000);
    return () => clearTimeout(timer);
  }, [isOver, navigation]);

  // Both outcomes are wrapped as a list whose first entry is the message, with a fixed text when
  // the server gives none. Only success sets the over flag: after a failure the page stays open
  // and does not navigate away.
  const reject = () =>
    send(() => rejectDocument(domains, id, nrp), {
      success: (message) => [message || 'Dokumen berhasil ditolak'],
      failure: (cause) => [refusalOf(cause) || 'Gagal menolak dokumen. Silakan coba lagi.'],
      onSuccess([message]) {
        show(message);
        setIsOver(true);
      },
      onFailure: ([message]) => show(message),
    });

  const askToReject = () =>
    alert('Konfirmasi Penolakan', `Apakah Anda yakin ingin menolak dokumen "${title}"?`, [
      { text: 'Batal', style: 'cancel' },
      { text: 'Tolak', style: 'destructive', onPress: () => void reject() },
    ]);
  // Replaces this page rather than stacking on it, so going back from the signing page does not
  // lead to a detail page whose status may be out of date.
  const askToApprove = () =>
    alert('Konfirmasi Persetujuan', `Apakah Anda yakin ingin menyetujui dokumen "${title}"?`, [
      { text: 'Batal', style: 'cancel' },
      { text: 'Setuju', onPress: () => navigation.replace('DocumentWebView', { url: urlLink, title }) },
    ]);

  // The spinner shows on the reject button while sending, and goes once the rejection is over,
  // though both buttons stay disabled. Without buttons, an empty view as high as the bottom inset
  // keeps the preview clear of the system bar.
  return (
    <View role="main" style={styles.page}>
      <StatusBar style="dark" />
      <View style={[styles.header, { paddingTop: top + 14 }]}>
        <Pressable
          role="button"
          aria-label="Kembali"
          hitSlop={8}
          onPress={navigation.goBack}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <Icon name="arrow-left" size={24} color={greys.title} />
        </Pressable>
        <Text role="heading" style={styles.title}>
          {title || 'Dokumen'}
        </Text>
      </View>
      <Preview document={document} />
      {status === 'YOUR_TURN' ? (
        <View style={[styles.foot, { paddingBottom: bottom + 12 }]}>
          <AnswerButton
            label="Tolak"
            icon="close-circle-outline"
            color="#F44336"
            onPress={askToReject}
            disabled={isClosed}
            isBusy={isClosed && !isOver}
          />
          <AnswerButton label="Setujui" icon="pen" color="#4CAF50" onPress={askToApprove} disabled={isClosed} />
        </View>
      ) : (
        <View style={{ height: bottom }} />
      )}
      {snackbar}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.fill },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
    backgroundColor: '#FFFFFF',
  },
  back: { padding: 4 },
  pressed: { opacity: 0.5 },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: greys.title },
  foot: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    backgroundColor: '#FFFFFF',
  },
});
