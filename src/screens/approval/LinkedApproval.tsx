/*
 * Turns the description of a kind of approval into props for a list. The hook loads the rows for
 * the user's nrp and returns them with a way to draw a row and something to show when there are
 * none. Each card reads its dates and status through the field names that the kind gives, and its
 * button asks first before the row's url is opened.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Icon, LabelledValue, LoadedContent, NoData, StyledButton, Text, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { FormatDate } from '@/utils/FormatDate';
import { type Reply, textOf } from '@/utils/reply';

/** Approvals that are decided on pages of their own, outside the application. */
export type LinkedKind = {
  /**
   * Gets the user's nrp; the field names below are looked up in the rows it resolves to.
   */
  fetch: (nrp: string) => Promise<Reply[]>;
  /** The fields of a row that hold its dates, and the one that holds its status. */
  dates: string[];
  status: string;
  /**
   * The words on the button. The address comes from the row's own url.
   */
  link: string;
  isButton?: boolean;
  /**
   * Title of the alert that comes before opening.
   */
  question: string;
  /**
   * Called with the url as text, only after OK. What it returns is not used.
   */
  open: (url: string) => unknown;
};

/** What waits for the user, for a list of cards. */
export function useLinkedApprovals(kind: LinkedKind) {
  const nrp = useApp(({ userData }) => userData.nrp);
  // The kind is a dependency here and a prop of the memoised card, so it should be one lasting
  // object: one built during drawing would count as a new kind every time.
  const approvals = useLoad(() => kind.fetch(nrp), [kind, nrp], { onFailure: () => alert('Something wrong !!') });
  return {
    data: approvals.data,
    // This function is new at each drawing, but the card's memo looks only at kind and row, so
    // unchanged cards are not drawn again.
    renderItem: ({ item }: { item: Reply }) => <LinkedApproval kind={kind} row={item} />,
    ListEmptyComponent: (
      <LoadedContent {...approvals}>
        <NoData />
      </LoadedContent>
    ),
  };
}

/**
 * Dates that are empty in the row are dropped before formatting: with two date fields and one of
 * them filled, a single date is drawn.
 */
const LinkedApproval = memo(({ kind, row }: { kind: LinkedKind; row: Reply }) => {
  const { dates, status, link, isButton, question, open } = kind;
  const ask = () =>
    alert(
      question,
      undefined,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'OK', onPress: () => open(textOf(row.url)) },
      ],
      { cancelable: true },
    );
  return (
    <Card style={styles.card}>
      <View style={styles.dates}>
        {dates
          .filter((field) => row[field])
          .map((field) => (
            <Text key={field} style={styles.date}>
              {FormatDate.textDate(textOf(row[field]))}
            </Text>
          ))}
      </View>
      <View style={styles.values}>
        <LabelledValue label="NRP" value={row.nrp} />
        <LabelledValue label="Nama" value={row.nama} />
        <LabelledValue label="Jabatan" value={row.posisi} />
        <LabelledValue label="Status" value={row[status]} />
      </View>
      <StyledButton
        rippleColor={colors.almostTransparentBlack}
        onPress={ask}
        style={[styles.link, isButton && styles.button]}
      >
        <Text style={[styles.linkText, isButton && styles.buttonText]}>{link}</Text>
        <Icon name="open-in-new" size={18} color={isButton ? greys.title : tailwindColors.blue600} />
      </StyledButton>
    </Card>
  );
});

/**
 * The button styles come after the link styles in the arrays above, so for a kind with isButton
 * their colours win, while size and spacing stay the same.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  date: {
    overflow: 'hidden',
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 13,
    fontSize: 13,
    fontWeight: '600',
    color: greys.title,
    backgroundColor: greys.line,
  },
  values: { gap: 4 },
  link: { gap: 8, minHeight: 48, borderRadius: 12 },
  linkText: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: tailwindColors.blue600 },
  button: { backgroundColor: colors.kw7orange },
  buttonText: { color: greys.title },
});
