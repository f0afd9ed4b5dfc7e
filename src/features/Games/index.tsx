export { default } from './SpinWheel';
