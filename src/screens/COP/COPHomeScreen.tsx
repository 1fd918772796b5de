/*
 * Shows the entry page of the car programme: who the employee is, the ways on to the other pages,
 * the eligibility and the activities. The identity is read from the app's context, the rest from
 * sample data. The action buttons navigate by route name, and applying is the one among them that
 * can be disabled. With no activities a card with a notice takes the place of the rows.
 */
import { StyleSheet, View } from 'react-native';
import { Card, EmptyData, Icon, SectionHeader, StyledButton, Text } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { ActionButton } from './ActionButton';
import { ActivityCard } from './ActivityCard';
import { COPBody, COPPage } from './COPPage';
import { EligibilityCard } from './EligibilityCard';
import { identityOf } from './identity';
import { look } from './look';
import { MOCK_COP_ACTIVITIES, MOCK_COP_ELIGIBILITY } from './sampleData';

/** How the employee stands in the car programme, and the ways into it. */
export function COPHomeScreen() {
  const { navigate } = useStack();
  // The selector passes the user and the current site to identityOf, which supplies the three
  // texts of the blue strip. The ?? replaces only a null or undefined siteId with -1, so a siteId
  // of 0 is still looked up as 0. If sites has nothing under the key, identityOf receives
  // undefined for the site.
  const { person, number, initials } = useApp(({ userData, sites, siteId }) =>
    identityOf(userData, sites[siteId ?? -1]),
  );
  // Applying takes both: a status of exactly ELIGIBLE and no active car. An eligible employee who
  // already holds one finds the button disabled, and so does one with any other status. The
  // simulation and the employee's own car stay open in each case.
  const { status, hasActiveCop } = MOCK_COP_ELIGIBILITY;
  return (
    <COPPage title="COP" subtitle="Car Ownership Program">
      <COPBody>
        <Card style={styles.hero}>
          <View style={styles.identity}>
            <View style={styles.lines}>
              <Text numberOfLines={1} style={styles.person}>
                {person}
              </Text>
              <Text style={styles.number}>{number}</Text>
            </View>
            <View aria-hidden style={styles.avatar}>
              <Text maxFontSizeMultiplier={1.2} style={styles.initials}>
                {initials}
              </Text>
            </View>
          </View>
          <View style={styles.actions}>
            <ActionButton
              icon="plus"
              label="Ajukan COP"
              primary
              disabled={status !== 'ELIGIBLE' || hasActiveCop}
              onPress={() => navigate('COPApply')}
            />
            <ActionButton icon="calculator" label="Simulasi" onPress={() => navigate('COPSimulation')} />
            <ActionButton icon="car" label="Mobil Saya" onPress={() => navigate('COPMyCar')} />
          </View>
          <EligibilityCard data={MOCK_COP_ELIGIBILITY} />
        </Card>
        <View style={styles.activities}>
          <SectionHeader title="Aktivitas COP" indicatorColor={look.blue} containerStyle={styles.heading} />
          {MOCK_COP_ACTIVITIES.length === 0 && (
            <Card>
              <EmptyData icon="file-clock-outline" text="Belum ada aktivitas COP" />
            </Card>
          )}
          {MOCK_COP_ACTIVITIES.map((activity) => (
            <ActivityCard key={activity.id} data={activity} />
          ))}
          <StyledButton rippleColor={look.tint} style={styles.all}>
            <Text style={styles.allText}>Lihat Semua</Text>
            <Icon name="chevron-right" size={22} color={look.blue} />
          </StyledButton>
        </View>
      </COPBody>
    </COPPage>
  );
}

/**
 * The hero has no padding at its top and sides, so that the blue strip reaches the edges, and its
 * hidden overflow cuts the strip to the card's outline. The strip, the actions and the eligibility
 * card therefore each bring their own side spacing of 16. The avatar is a circle of fixed size, 44
 * wide with a radius of 22, which is why its initials stop growing at 1.2 times their size, about
 * 19 points.
 */
const styles = StyleSheet.create({
  hero: { overflow: 'hidden', padding: 0, paddingBottom: 16 },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16, backgroundColor: look.blue },
  lines: { flex: 1, gap: 2 },
  person: { fontSize: 14, fontWeight: '700', color: colors.white },
  number: { fontSize: 13, color: look.tint },
  avatar: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  initials: { fontSize: 16, fontWeight: '700', color: look.blue },
  actions: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  activities: { gap: 10 },
  heading: { marginTop: 4, marginBottom: 2 },
  all: {
    minHeight: 48,
    borderWidth: 1,
    borderColor: '#BBDEFB',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  allText: { fontSize: 14, fontWeight: '600', color: look.blue },
});
