export { LoaderActivityScreen as default } from './LoaderActivityScreen';
