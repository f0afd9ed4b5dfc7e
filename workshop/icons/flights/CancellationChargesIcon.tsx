export { FlightCancellationIcon as CancellationChargesIcon } from '../illustrations/FlightCancellationIcon';
