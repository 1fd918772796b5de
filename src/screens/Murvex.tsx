/*
 * Shows the PPOB home page under a title of its own.
 */
import PPOBHomeScreen from './ppob/PPOBHomeScreen';

export const MurvexScreen = () => <PPOBHomeScreen title="Murvex" subtitle="Nikmati kemudahan semua transaksi" />;
export default MurvexScreen;
