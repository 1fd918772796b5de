/*
 * Chooses what stands in front of the wallet from the state of access. Ready draws nothing; a
 * missing organisation gives a list to pick from, and unaccepted terms give their text with a
 * button; the other states share one card, whose words come from a table. Nothing is loaded here:
 * a tap goes out through onPick, onAccept or onRetry, and the next access that comes in decides
 * the next page.
 */
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, ScrollView, StyledButton, Text, useIsTextLarge } from '@/components/kit';
import type { PpobOrganization } from '@/services/wallet/access';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { IconDisc } from '../IconDisc';
import { look } from '../look';
import type { Access, PpobGateState } from './access';
import { htmlToText } from './labels';

type Props = {
  access: Access;
  /**
   * Turns the accept button into a spinner that cannot be pressed.
   */
  isAccepting: boolean;
  onPick: (organization: PpobOrganization) => void;
  onAccept: () => void;
  onRetry: () => void;
};

/**
 * The description is the fallback for a state that comes without a message; canRetry decides
 * whether there is a retry button at all.
 */
type Card = { icon: GlyphName; title: string; description: string; canRetry: boolean };

/**
 * The Record makes a new state without a card a type error. needsAcceptance is among them for the
 * case that it arrives without its terms.
 */
const cards: Record<Exclude<PpobGateState, 'needsOrganization' | 'ready'>, Card> = {
  inactive: {
    icon: 'office-building-cog-outline',
    title: 'PPOB belum aktif',
    description: 'PPOB belum aktif di organisasi Anda.',
    canRetry: false,
  },
  missingTerms: {
    icon: 'file-alert-outline',
    title: 'T&C belum tersedia',
    description: 'Syarat & Ketentuan PPOB belum tersedia. Coba lagi nanti.',
    canRetry: true,
  },
  error: {
    icon: 'alert-circle-outline',
    title: 'Akses Murvex gagal',
    description: 'Gagal memeriksa akses PPOB.',
    canRetry: true,
  },
  checking: {
    icon: 'timer-sand',
    title: 'Memeriksa akses',
    description: 'Mohon tunggu sebentar.',
    canRetry: false,
  },
  needsAcceptance: {
    icon: 'file-check-outline',
    title: 'Persetujuan diperlukan',
    description: 'Anda perlu menyetujui Syarat & Ketentuan PPOB terbaru.',
    canRetry: true,
  },
};

/** What stands between an employee and his wallet, and what he can do about it. */
export function Gate({ access, isAccepting, onPick, onAccept, onRetry }: Props) {
  const { state, message, organizations, terms } = access;
  // This return and the next also narrow the type of state, so that cards[state] below has a card
  // for whatever is left.
  if (state === 'ready') return null;
  if (state === 'needsOrganization')
    return (
      <Page
        icon="office-building"
        title="Pilih Organisasi"
        subtitle="Pilih organisasi yang ingin Anda akses di Murvex"
        message={message}
      >
        {organizations.map((organization) => (
          <OrganizationRow key={organization.id} organization={organization} onPick={onPick} />
        ))}
      </Page>
    );
  // Without terms there is nothing to agree to, so this falls through to the card, which offers a
  // retry. Terms whose HTML yields no text get a sentence saying so, above the same button.
  if (state === 'needsAcceptance' && terms)
    return (
      <Page icon="file-document-outline" title={terms.title} subtitle={`Versi ${terms.version}`} message={message}>
        <View style={styles.box}>
          <Text style={styles.terms}>
            {htmlToText(terms.content) || 'Syarat & Ketentuan PPOB belum memiliki konten.'}
          </Text>
        </View>
        <ActionButton icon="check" label="Setuju & Lanjutkan" isBusy={isAccepting} onPress={onAccept} />
      </Page>
    );
  // An empty message gives way to the card's description: inactive with "Belum." reads "Belum.",
  // and without a message "PPOB belum aktif di organisasi Anda."
  const { icon, title, description, canRetry } = cards[state];
  return (
    <ScrollView contentContainerStyle={styles.middle}>
      <View style={[styles.box, styles.card]}>
        <Heading icon={icon} title={title} subtitle={message || description} />
        {canRetry && <ActionButton icon="refresh" label="Coba Lagi" onPress={onRetry} />}
      </View>
    </ScrollView>
  );
}

type HeadingProps = { icon: GlyphName; title: string; subtitle: string };

const Heading = ({ icon, title, subtitle }: HeadingProps) => (
  <View style={styles.heading}>
    <IconDisc icon={icon} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
  </View>
);

/**
 * The role alert lets a screen reader speak the message up; an empty one is not drawn at all, so
 * it leaves no gap in the column.
 */
const Page = ({ message, children, ...heading }: PropsWithChildren<HeadingProps & { message: string }>) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Heading {...heading} />
    {message !== '' && (
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
    )}
    {children}
  </ScrollView>
);

type RowProps = Pick<Props, 'onPick'> & { organization: PpobOrganization };

function OrganizationRow({ organization, onPick }: RowProps) {
  // An inactive organisation stays in the list, but it is dimmed, marked Nonaktif, has no chevron
  // and cannot be pressed.
  const { name, isActive } = organization;
  // With large text the name may take as many lines as it needs, where a limit of two could cut it
  // off.
  const isTextLarge = useIsTextLarge();
  return (
    <Pressable
      role="button"
      disabled={!isActive}
      onPress={() => onPick(organization)}
      style={({ pressed }) => [styles.box, styles.row, (pressed || !isActive) && styles.dimmed]}
    >
      <Icon name="domain" size={24} color={look.accent} />
      <View style={styles.texts}>
        <Text numberOfLines={isTextLarge ? undefined : 2} style={styles.name}>
          {name}
        </Text>
        {!isActive && <Text style={styles.inactive}>Nonaktif</Text>}
      </View>
      {isActive && <Icon name="chevron-right" color={greys.mark} />}
    </Pressable>
  );
}

type ButtonProps = { icon: GlyphName; label: string; isBusy?: boolean; onPress: () => void };

/**
 * The aria-label keeps the button's name while the spinner stands in for the text. Being disabled
 * when busy, the button cannot send a second answer before the first is done.
 */
const ActionButton = ({ icon, label, isBusy = false, onPress }: ButtonProps) => (
  <StyledButton aria-label={label} aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={styles.button}>
    {isBusy ? (
      <ActivityIndicator aria-hidden size="small" color="#FFFFFF" />
    ) : (
      <>
        <Icon name={icon} color="#FFFFFF" />
        <Text style={styles.buttonText}>{label}</Text>
      </>
    )}
  </StyledButton>
);

/**
 * buttonText may shrink, so a long label wraps beside its icon instead of running out of the
 * button.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 32 },
  middle: { flexGrow: 1, justifyContent: 'center', padding: 24 },
  heading: { alignItems: 'center', paddingVertical: 12 },
  title: { marginTop: 16, fontSize: 18, fontWeight: '700', textAlign: 'center', color: greys.title },
  subtitle: { marginTop: 4, fontSize: 14, lineHeight: 21, textAlign: 'center', color: greys.muted },
  message: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: '#C62828' },
  box: { padding: 16, borderRadius: 16, backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  card: { gap: 12, padding: 20 },
  terms: { fontSize: 13, lineHeight: 21, color: greys.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dimmed: { opacity: 0.6 },
  texts: { flex: 1 },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  inactive: { fontSize: 12, fontWeight: '600', color: '#C62828' },
  button: { gap: 8, minHeight: 50, borderRadius: 14, backgroundColor: look.accent },
  buttonText: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: '#FFFFFF' },
});
