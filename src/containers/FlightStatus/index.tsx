/*
 * Renders the shared UnbuiltPage under the name Flight Status.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function FlightStatus() {
  return <UnbuiltPage name="Flight Status" />;
}
