export { Stopwatch as default } from './Stopwatch';
