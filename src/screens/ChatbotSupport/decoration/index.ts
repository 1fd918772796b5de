export { FadeEdges } from './FadeEdges';
export { Lights } from './Lights';
