/*
 * Renders the shared UnbuiltPage under the name Spin to Win.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function SpinWheel() {
  return <UnbuiltPage name="Spin to Win" />;
}
