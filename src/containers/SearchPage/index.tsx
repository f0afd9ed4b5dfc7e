/*
 * Renders UnbuiltPage under the name "Flight results", without props or state.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function SearchPage() {
  return <UnbuiltPage name="Flight results" />;
}
