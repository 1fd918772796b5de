export { SapAchievementScreen as default } from './SapAchievementScreen';
