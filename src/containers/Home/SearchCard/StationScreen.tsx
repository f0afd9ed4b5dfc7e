/*
 * Renders the shared UnbuiltPage with the type in its name, which tells origin from destination.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function StationScreen({ type }: { type: 'origin' | 'destination' }) {
  return <UnbuiltPage name={`StationScreen, ${type}`} />;
}
