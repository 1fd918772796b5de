export { BannerSlider, BannerSlider as default } from './BannerSlider';
export {
  BottomGradientOverlay,
  LeftRightGradientOverlay,
  StatusBarWhiteGradient,
  TopGradientOverlay,
} from './overlays';
export { Pagination } from './Pagination';
export { BANNER_HEIGHT, SCREEN_WIDTH, styles } from './styles';
