/*
 * Puts together the attendance card: network and status on top, the times in the middle, the
 * button below. The state comes from useCheckInCard, the press handler from the parent. The status
 * is handed over as a function, not as text, so that the header can read it afresh with the
 * current time without drawing the whole card again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from './ActionButton';
import { Header } from './Header';
import { TimeDisplay } from './TimeDisplay';
import { getStatusText } from './todayAttendance';
import { useCheckInCard } from './useCheckInCard';

type Props = {
  /**
   * Must stay the same function between the parent's renders, or memo cannot spare the card from
   * being drawn with them.
   */
  onPress: () => void;
  /** A check-out is running. */
  loading: boolean;
};

/** The attendance of the day at a glance, and the one thing to do about it. It hangs over the banner's lower edge. */
export const CheckInCard = memo(({ onPress, loading }: Props) => {
  const { todayAttendance, isCheckedIn, isWaiting, isPublicNetwork, renderLabel, isButtonDisabled } = useCheckInCard();
  // Wins over loading: a button that is disabled shows no loading state, even while a check-out
  // runs or the day is awaited.
  const isDisabled = isButtonDisabled();
  return (
    <View role="region" aria-label="Kehadiran hari ini" style={styles.card}>
      <Header
        networkType={isPublicNetwork ? 'Public Network' : 'Local Network'}
        networkIcon={isPublicNetwork ? 'web' : 'lan'}
        readStatusText={() => getStatusText(todayAttendance, isCheckedIn, new Date())}
      />
      <TimeDisplay todayAttendance={todayAttendance} isPublicNetwork={isPublicNetwork} />
      <ActionButton
        disabled={isDisabled}
        loading={!isDisabled && (loading || isWaiting)}
        onPress={onPress}
        label={renderLabel()}
        isCheckedIn={isCheckedIn}
      />
    </View>
  );
});

/**
 * The card reaches 130 below its parent's edge, so whatever follows there has to leave that room.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 14,
    right: 14,
    bottom: -130,
    zIndex: 1,
    padding: 20,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 8px 16px rgba(0, 0, 0, 0.15)',
  },
});
