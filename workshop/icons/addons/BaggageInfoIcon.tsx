export { BaggageIcon as BaggageInfoIcon } from '../illustrations/BaggageIcon';
