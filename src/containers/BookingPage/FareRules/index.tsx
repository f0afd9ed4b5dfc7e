/*
 * Renders the shared `UnbuiltPage` under the name "Fare Rules".
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function FareRules() {
  return <UnbuiltPage name="Fare Rules" />;
}
