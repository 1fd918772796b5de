import PendingScreen from '@/screens/PendingScreen';

export const ProfileTab = PendingScreen;
