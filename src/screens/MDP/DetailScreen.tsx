/*
 * Loads one audit by the id and type in the route and shows it in a page frame. The title and back
 * button are there from the start, while the content moves from a spinner to either a message or
 * the detail, which can be pulled to refresh.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PageContainer, ScrollView, Text, useLoad } from '@/components/kit';
import { type PageProps, useBackOrHome } from '@/context/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import { errorMessageFrom, getAuditDetail } from '@/services/mdp';
import { greys } from '@/theme/greys';
import { AuditDetail } from './AuditDetail';
import { look } from './look';
import { Message } from './Message';

const subtitles = { MLC: 'Mechanic Leveling Check', MLU: 'Mechanic Leveling Up' };

/** One audit in full. */
export default function MDPDetailScreen({ route }: PageProps<'MDPDetail'>) {
  // A route opened without params gives two undefined values here instead of throwing; the loader
  // then reports them as a failure.
  const { auditId, auditType } = route.params ?? {};
  const [failure, setFailure] = useState<unknown>();
  // Both values are dependencies, because the request is made from the two together.
  const { data, isLoading, isRefreshing, hasFailed, load } = useLoad(
    async () => {
      if (!auditId || !auditType) throw new Error('Audit ID atau tipe tidak diketahui.');
      return getAuditDetail(auditId, auditType);
    },
    [auditId, auditType],
    { onFailure: setFailure },
  );

  // The order of the checks matters: loading comes first, so that the missing data of a running
  // load is not reported as an error.
  function renderContent() {
    if (isLoading)
      return (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={look.blue} accessibilityLabel="Memuat" />
          <Text style={styles.text}>Memuat detail…</Text>
        </View>
      );
    // Also covers a load that succeeded without data, which has no failure to quote and so gets a
    // fixed text. Past this point data is known to exist.
    if (hasFailed || !data)
      return (
        <Message
          title="Tidak dapat memuat detail"
          text={hasFailed ? errorMessageFrom(failure) : 'Data tidak tersedia.'}
        />
      );
    return (
      <ScrollView
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void load()} colors={[look.blue]} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <AuditDetail audit={data} />
      </ScrollView>
    );
  }

  // An unknown type finds no subtitle and falls back to "Audit". useBackOrHome is a hook, so it is
  // called here on every render and not inside one of the content's branches.
  return (
    <PageContainer
      title={auditType ? `Detail ${auditType}` : 'Detail'}
      subtitle={subtitles[auditType] ?? 'Audit'}
      onBack={useBackOrHome()}
      pageBackgroundColor={look.page}
    >
      {renderContent()}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: 14, color: greys.muted },
  content: { gap: 24, padding: 16, paddingBottom: 32 },
});
